import { StyleSheet, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { useLoading } from '@/utils/useLoading';

import { anotherOperation } from './anotherOperation';
import { CsatSurvey } from './CsatSurvey';
import type { NewDoneScreenParams } from './NewDoneScreen.types';
import { OperationAmount } from './OperationAmount';
import { ReceiptButton } from './ReceiptButton';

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

const MARGIN = 16;
/** Width of the button that shares the receipt. */
const RECEIPT = 88;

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
  const isLarge = useLargeLetters();
  const { loading, waitFor } = useLoading();
  const beside = 2 * MARGIN + (onShareReceipt && !isLarge ? MARGIN + RECEIPT : 0);
  const words = { size: FontSizes.fontSubTitle, color: Colors.mineShaft };
  return (
    <>
      <View style={[styles.row, isLarge && styles.column]}>
        <View style={!isLarge && styles.operation}>
          <TextView semiBold {...words} text={title} />
          {subtitle ? <TextView bold {...words} text={subtitle} /> : null}
          <OperationAmount amount={amount} sign={amountSign} beside={beside} />
        </View>
        {onShareReceipt ? (
          <ReceiptButton
            didi="receipt"
            label={getText('transfers.doneFooter.shareReceipt')}
            busy={loading}
            onPress={() => onShareReceipt(waitFor)}
            testID="TransactionalDoneFooter.receipt"
          />
        ) : null}
      </View>
      {satisfactionSurvey ? <CsatSurvey event={event} /> : null}
      <ButtonPair
        buttons={[
          onOtherOperation && anotherOperation(onOtherOperation),
          { label: getText('finish'), onPressButton: onFinish },
        ]}
        style={styles.buttons}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: MARGIN },
  column: { flexDirection: 'column', alignItems: 'flex-start' },
  operation: { flex: 1 },
  buttons: { marginTop: 24 },
});
