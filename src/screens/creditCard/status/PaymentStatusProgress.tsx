import { StyleSheet, View } from 'react-native';

import { ProgressBarAnimated, TextView } from '@/components';
import type { DaysToExpiration, EnumCreditCardPaymentStatus } from '@/constants/EnumCreditCardPaymentStatus';
import { getText } from '@/i18n/getText';
import type { CreditCardDetail } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { progressOf, timeOverdue } from './progressOf';

type Props = {
  paymentStatus: EnumCreditCardPaymentStatus;
  detail: CreditCardDetail;
  daysToExpiration: DaysToExpiration;
};

const small = { size: FontSizes.fontMin };

const DebtDaysLine = ({ detail }: Pick<Props, 'detail'>) => (
  <TextView
    semiBold
    {...small}
    color={Colors.redAlert}
    text={getText('creditCardPaymentModal.paymentDeadLineExceeded') + timeOverdue(detail)}
  />
);

/** The progress bar towards the due date, or the days since then for a debt. */
export function PaymentStatusProgress({ paymentStatus, detail, daysToExpiration }: Props) {
  if (paymentStatus === 'IN_DEBT') return <DebtDaysLine detail={detail} />;
  const bar = progressOf(paymentStatus, detail, daysToExpiration);
  if (!bar) return null;
  return (
    <View style={styles.progress}>
      <View style={styles.words}>
        <TextView {...small} color={bar.textColor} text={bar.left} />
        <TextView semiBold {...small} color={bar.textColor} text={bar.right} />
      </View>
      <ProgressBarAnimated
        label={bar.left}
        progress={bar.fill}
        height={12}
        borderRadius={6}
        backgroundColor={bar.barColor}
        unfilledColor={Colors.grayAlto2}
      />
      {paymentStatus === 'PAID_AUTOMATIC' ? (
        <TextView
          {...small}
          align="center"
          color={Colors.mineShaft}
          text={getText('creditCardPaymentModal.rememberExpirationDate')}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { gap: 4 },
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
});
