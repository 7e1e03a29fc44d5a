import type { DaysToExpiration, EnumCreditCardPaymentStatus } from '@/constants/EnumCreditCardPaymentStatus';
import { getText, type TextKey } from '@/i18n/getText';
import type { CreditCardDetail } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { bankToday } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';

type Bar = {
  left: string;
  right: string;
  /** The filled part of the bar, from 0 to 1. Negative values leave it empty. */
  fill: number;
  barColor: string;
  textColor: string;
};

const barColors: Record<DaysToExpiration, string> = {
  MORE_THAN_THREE: Colors.newGreen,
  BETWEEN_TWO_AND_THREE: Colors.darkYellow,
  LAST_DAY: Colors.orangeAlert,
};

const dayOf = (date: string | undefined) => calendarDay(date ?? '');

/** Returns the whole days until the last statement is due; negative once it is overdue. */
const daysUntilDue = ({ lastDueDate }: Pick<CreditCardDetail, 'lastDueDate'>) =>
  dayOf(lastDueDate).diff(bankToday(), 'day');

/**
 * Tells for how long the last statement has been overdue; empty until then. The text names the due date, because the
 * customer's debt may be older than that statement.
 */
export function timeOverdue(detail: Pick<CreditCardDetail, 'lastDueDate'>): string {
  const left = daysUntilDue(detail);
  if (!(left < 0)) return '';
  const date = dayOf(detail.lastDueDate).format('DD/MM');
  return `${getText('creditCardPaymentModal.xDays', { days: -left })} ${getText('creditCardPaymentModal.expiredOn', { date })}`;
}

/** Returns the bar that shows how much of the time to pay has passed; `undefined` in states without a bar. */
export function progressOf(
  status: EnumCreditCardPaymentStatus,
  detail: Pick<CreditCardDetail, 'lastFinishDate' | 'lastDueDate'>,
  daysToExpiration: DaysToExpiration,
): Bar | undefined {
  const [closing, due] = [dayOf(detail.lastFinishDate), dayOf(detail.lastDueDate)];
  if (!closing.isValid() || !due.isValid()) return undefined;
  const left = daysUntilDue(detail);
  const say = (key: TextKey, days = left) => getText(key, { days: Math.abs(days) });
  const running = {
    right: getText('creditCardPaymentModal.expires', { date: due.format('DD/MM') }),
    fill: 1 - left / due.diff(closing, 'day'),
  };
  const isLast = daysToExpiration === 'LAST_DAY';
  switch (status) {
    case 'NO_CLOSED_YET':
      return {
        ...running,
        left: getText('creditCardPaymentModal.closeDate', { date: closing.format('DD/MM') }),
        barColor: Colors.warmGray,
        textColor: Colors.warmGray,
      };
    case 'NO_CONSUMPTION_BEFORE_EXPIRATION':
      return {
        ...running,
        left: say(
          `creditCardPaymentModal.${isLast ? 'lastDayToExpiration' : 'daysLeftToExpiration'}` as const,
        ),
        barColor: Colors.warmGray,
        textColor: Colors.warmGray,
      };
    case 'PAID_AVAILABLE':
    case 'INSUFICIENT_PAID':
      return {
        ...running,
        left: say(`creditCardPaymentModal.${isLast ? 'lastDayToPay' : 'daysLeftToPay'}` as const),
        barColor: barColors[daysToExpiration],
        textColor: Colors.black,
      };
    case 'NO_PAID':
    case 'INSUFICIENT_PAID_EXPIRATED':
      return {
        left: say('creditCardPaymentModal.expiredDaysAgo'),
        right: '',
        fill: 1,
        barColor: Colors.orangeAlert,
        textColor: Colors.orangeAlert,
      };
    case 'PAID_AUTOMATIC':
      return {
        ...running,
        left: say('creditCardPaymentModal.daysToDebit'),
        barColor: Colors.newGreen,
        textColor: Colors.darkGray,
      };
    default:
      return undefined;
  }
}
