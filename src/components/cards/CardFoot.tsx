import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import type { CreditCardDetail, CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { paymentMethodText } from './paymentMethodText';

type Dates = Pick<CreditCardDetail, 'finishDate' | 'dueDate'>;

type Props = {
  color: string;
  /** `undefined` for a card that gets no more statements. */
  dates: Dates | undefined;
  isCancelled: boolean;
  paymentInfo: CreditCardModel['paymentInfo'];
  statusStopDebit: boolean | undefined;
};

/** Formats both dates: "Cierra: 05/06 Vence: 20/06". */
function writtenDates({ finishDate, dueDate }: Dates): string {
  const closing = finishDate
    ? getText('creditCardDetails.closeDateDates', { closeDate: Formatter.dateWithoutYear(finishDate) })
    : ' ';
  const due = dueDate
    ? getText('creditCardDetails.expirationDates', { expirationDate: Formatter.dateWithoutYear(dueDate) })
    : ' ';
  return `${closing} ${due}`;
}

const white = { color: Colors.white, size: FontSizes.fontMin };

/** The payment method of a cancelled card. Unlike that of a card in use, its automatic debit can't be paused. */
function CancelledMethod({ paymentInfo }: Pick<Props, 'paymentInfo'>) {
  const { paymentType, automaticDebit } = paymentInfo ?? {};
  if (!paymentType) return null;
  if (paymentType === 'MANUAL')
    return (
      <View style={styles.framed}>
        <TextView semiBold {...white} text={getText('paymentCreditCard.adManual')} />
      </View>
    );
  const debitSize = automaticDebit?.debitSize;
  return (
    <View style={styles.framed}>
      <TextView semiBold {...white} text={getText('paymentCreditCard.payAuto')} />
      {debitSize ? (
        <>
          <View style={styles.rule} />
          <TextView
            color={Colors.white}
            size={FontSizes.ten}
            text={getText(debitSize === 'FULL' ? 'paymentCreditCard.monTotal' : 'paymentCreditCard.monMin')}
          />
        </>
      ) : null}
    </View>
  );
}

/** The last line on the card: when its statement closes and is due, and how it is paid. */
export function CardFoot({ color, dates, isCancelled, paymentInfo, statusStopDebit }: Props) {
  return (
    <View style={styles.foot}>
      {dates?.finishDate || dates?.dueDate ? (
        <View style={[styles.dates, { borderColor: color }]}>
          <TextView size={FontSizes.ten} color={color} text={writtenDates(dates)} />
        </View>
      ) : null}
      {isCancelled ? (
        <CancelledMethod paymentInfo={paymentInfo} />
      ) : (
        <TextView
          size={FontSizes.fontMin}
          color={color}
          text={paymentMethodText({ ...paymentInfo, statusStopDebit })}
          style={styles.method}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Leaves room for the network's logo in the corner. */
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 4,
    marginRight: 44,
  },
  dates: { paddingHorizontal: 8, borderWidth: 1, borderRadius: 10 },
  method: { flexShrink: 1 },
  framed: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.white,
  },
  rule: { alignSelf: 'stretch', width: 1, marginVertical: 4, backgroundColor: Colors.white },
});
