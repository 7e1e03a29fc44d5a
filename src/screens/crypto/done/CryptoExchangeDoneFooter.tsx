import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { LinkText, MyButton, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { ReceiptRows } from '@/navigation/done/ReceiptRows';
import { goHome } from '@/navigation/goHome';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { CryptoScreenProps } from '../CryptoStackParams';

type Done = CryptoScreenProps<'CryptoExchangeDoneScreen'>;

/** The result of an order with its receipt, and the buttons to go on. */
export function CryptoExchangeDoneFooter() {
  const navigation = useNavigation<Done['navigation']>();
  const { footerTitle, footerSubTitle, symbol, amount, onCreateReceipt } = useRoute<Done['route']>().params;
  return (
    <>
      <ReceiptRows
        label={footerTitle}
        name={footerSubTitle}
        amount={
          <View accessible style={styles.amount}>
            <TextView medium size={FontSizes.fontTwentyTwo} color={Colors.mineShaft} text={symbol} />
            <TextView medium size={FontSizes.fontTitle} color={Colors.mineShaft} text={amount} />
          </View>
        }
        onCreateReceipt={onCreateReceipt}
        testIDs={{
          receipt: 'CryptoExchangeDoneScreen.buttonReceipt',
          share: 'CryptoExchangeDoneScreen.buttonShare',
        }}
      />
      <MyButton
        label={getText('crypto.done.finish')}
        onPressButton={goHome}
        styles={styles.finish}
        testID="CryptoExchangeDoneScreen.buttonDone"
      />
      <LinkText
        align="center"
        color={Colors.brandBlue}
        text={getText('crypto.done.again')}
        onPress={() => navigation.replace('CryptoMainScreen')}
        style={styles.again}
        testID="CryptoExchangeDoneScreen.buttonAgain"
      />
    </>
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  finish: { marginTop: 24 },
  again: { marginTop: 4, paddingVertical: 12 },
});
