import type { DaysToExpiration, EnumCreditCardPaymentStatus } from '@/constants/EnumCreditCardPaymentStatus';
import type { TextKey } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';

export type StatusLook = {
  text?: TextKey;
  color?: string;
  didi?: DrawingName;
  /** Whether the box starts closed, because the customer has nothing to do. */
  folds?: boolean;
};

const grey = { color: Colors.warmGray };
const calm = { color: Colors.lightGreen };
const done: StatusLook = { color: Colors.newGreen, didi: 'check-circle-outline', folds: true };
const nothingBought: StatusLook = {
  ...grey,
  text: 'creditCardPaymentModal.withoutConsumption',
  folds: true,
};

/** The text colours, which become more urgent as the due date comes near. */
export const urgency: Record<DaysToExpiration, string> = {
  MORE_THAN_THREE: Colors.mineShaft,
  BETWEEN_TWO_AND_THREE: Colors.darkYellow,
  LAST_DAY: Colors.orangeAlert,
};

const looks: Record<EnumCreditCardPaymentStatus, StatusLook> = {
  LOADING: {},
  NO_CLOSED_YET: { ...grey, text: 'creditCardPaymentModal.noClosedYet' },
  NO_CONSUMPTION_BEFORE_EXPIRATION: nothingBought,
  NO_CONSUMPTION_AFTER_EXPIRATION: nothingBought,
  PAID_AVAILABLE: { ...calm, text: 'creditCardPaymentModal.paymentAvailable' },
  INSUFICIENT_PAID: { text: 'creditCardPaymentModal.underPayment' },
  PAID_MINIMUN: { ...done, text: 'creditCardPaymentModal.youPaidTheMinimum' },
  PAID_TOTAL: { ...done, text: 'creditCardPaymentModal.youPaidTheFull' },
  PAYMENT_GREATER_THAN_TOTAL: { ...done, text: 'creditCardPaymentModal.youPaidTheFull' },
  NO_PAID: {
    text: 'creditCardPaymentModal.youDidntPay',
    color: Colors.orangeAlert,
    didi: 'check-circle-outline',
  },
  INSUFICIENT_PAID_EXPIRATED: {
    text: 'creditCardPaymentModal.underPayment',
    color: Colors.orangeAlert,
    didi: 'alert-circle-outline',
  },
  IN_DEBT: {
    text: 'creditCardPaymentModal.youHaveADebt',
    color: Colors.redAlert,
    didi: 'alert-circle-outline',
  },
  PAID_AUTOMATIC: { ...calm, text: 'creditCardPaymentModal.paidAutomatic', folds: true },
};

/** Returns the text, colour and icon for a payment state. */
export function lookOf(status: EnumCreditCardPaymentStatus, daysLeft: DaysToExpiration): StatusLook {
  if (status !== 'INSUFICIENT_PAID') return looks[status];
  const warning: StatusLook = daysLeft === 'MORE_THAN_THREE' ? {} : { didi: 'alert-outline' };
  return { ...looks[status], ...warning, color: urgency[daysLeft] };
}
