import { Pressable, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { CsatSurvey } from './CsatSurvey';
import type { NewDoneScreenParams } from './NewDoneScreen.types';

type TransactionalDoneFooterProps = Pick<
  NewDoneScreenParams,
  | 'amount'
  | 'amountSign'
  | 'satisfactionSurvey'
  | 'event'
  | 'onFinish'
  | 'onShareReceipt'
  | 'onOtherOperation'
> & { title: string | undefined; subtitle: string | undefined };

export function TransactionalDoneFooter({
  title,
  subtitle,
  amount,
  amountSign = '$',
  satisfactionSurvey = false,
  event,
  onFinish,
  onShareReceipt,
  onOtherOperation,
}: TransactionalDoneFooterProps) {
  return (
    <>
      <View style={styles.row}>
        <View style={styles.operation}>
          <TextView semiBold size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={title} />
          {subtitle ? (
            <TextView bold size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={subtitle} />
          ) : null}
          <View style={styles.amount} accessible>
            <TextView semiBold size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={amountSign} />
            <TextView
              semiBold
              size={FontSizes.thirtyTwo}
              color={Colors.mineShaft}
              lines={1}
              text={Formatter.currency(amount, '', 2)}
            />
          </View>
        </View>
        {onShareReceipt ? (
          <Pressable accessibilityRole="button" onPress={onShareReceipt} style={styles.receipt}>
            <Zivu name="receipt" size={32} color={Colors.dodgerBlue} />
            <TextView
              align="center"
              size={FontSizes.fontMin}
              color={Colors.mineShaft}
              text={getText('transfers.doneFooter.shareReceipt')}
            />
          </Pressable>
        ) : null}
      </View>
      {satisfactionSurvey ? <CsatSurvey event={event} /> : null}
      <View style={styles.buttons}>
        {onOtherOperation ? (
          <MyButton
            inverted
            fullWidth={false}
            styles={styles.button}
            label={getText('transfers.doneFooter.anotherOperation')}
            onPressButton={onOtherOperation}
          />
        ) : null}
        <MyButton
          fullWidth={false}
          styles={styles.button}
          label={getText('finish')}
          onPressButton={onFinish}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  operation: { flex: 1 },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  receipt: { alignItems: 'center', justifyContent: 'center', minWidth: 72, gap: 4 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, marginTop: 8 },
  button: { flexGrow: 1, flexBasis: 136 },
});
