import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, TextView, Title } from '@/components';
import { CRYPTO_DIGITS_PRECISION } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { CryptoMovement } from '@/services/CryptoService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

/** A purchase or sale of coins. */
export function CryptoMovementRow({ movement }: { movement: CryptoMovement }) {
  const { operationType, operationDate, cryptoAmount } = movement;
  const isPurchase = operationType === 'BUY';
  const type = getText(isPurchase ? 'accountMovements.buy' : 'accountMovements.sell');
  const amount = Formatter.currency(cryptoAmount, '', CRYPTO_DIGITS_PRECISION);
  return (
    <View accessible style={styles.row}>
      <View aria-hidden style={styles.badge}>
        <TextView semiBold maxFontSizeMultiplier={1.3} size={FontSizes.fontSubTitle} text={type.charAt(0)} />
      </View>
      <View style={styles.words}>
        <Title text={type} />
        <SecondLine color={Colors.warmGray} text={Formatter.date(operationDate)} />
      </View>
      {isPurchase ? (
        <View style={styles.bought}>
          <BodyText font="medium" color={Colors.greenGoal2} text={amount} />
        </View>
      ) : (
        <BodyText font="medium" text={`- ${amount}`} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, minHeight: 52 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 8,
    backgroundColor: Colors.borderGrey,
  },
  words: { flexGrow: 1 },
  bought: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 16, backgroundColor: '#DDF6E9' },
});
