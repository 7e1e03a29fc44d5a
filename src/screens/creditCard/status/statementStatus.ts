import type { EnumCreditCardPaymentDebitSize, EnumCreditCardPaymentType } from '@/constants/EnumCards';
import type { DaysToExpiration, EnumCreditCardPaymentStatus } from '@/constants/EnumCreditCardPaymentStatus';
import { bankToday } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';
import { dayjs } from '@/utils/dayjs';

export type Statement = {
  hasStatements: boolean;
  /** The date on which the statement closed. */
  statementDate: string | undefined;
  /** The due date. */
  expirationDate: string | undefined;
  /** In pesos, like `totalToPay` and `totalPaid`. */
  minimumToPay: number;
  totalToPay: number;
  totalPaid: number;
  /** The dollars that are still to be paid. */
  dollarsDue: number;
  dollarsPaid: number;
  inDebt: boolean;
  /** While it is "UNKNOWN", the bank may still debit the statement: customers who are told to pay could pay twice. */
  paymentType: EnumCreditCardPaymentType | 'UNKNOWN' | undefined;
  debitSize: EnumCreditCardPaymentDebitSize | undefined;
  stopDebit: boolean;
};

export type StatementStatus = {
  paymentStatus: EnumCreditCardPaymentStatus;
  daysToExpiration: DaysToExpiration;
  /** Whether the due date has passed. */
  postExpiration: boolean;
  /** Whether an automatic debit will take the rest, though the customer has paid the minimum. */
  isRestDebited: boolean;
};

const OPEN: readonly EnumCreditCardPaymentStatus[] = ['PAID_AVAILABLE', 'INSUFICIENT_PAID', 'PAID_MINIMUN'];

/** Whether an automatic debit could still pay the statement. If it can't, a paused debit makes no difference. */
export const awaitsDebit = ({ paymentStatus, postExpiration }: StatementStatus): boolean =>
  !postExpiration && OPEN.includes(paymentStatus);

/** Parses a date. A missing one counts as now; one that can't be parsed is neither before nor after any other. */
const dateOf = (text: string | undefined) => (text === undefined ? dayjs.utc() : calendarDay(text));

/** Returns the payment state of a statement as of today. "LOADING" means that it is unknown. */
export function statementStatus(statement: Statement): StatementStatus {
  const today = bankToday();
  const due = dateOf(statement.expirationDate);
  const daysLeft = due.diff(today, 'day');
  const postExpiration = daysLeft < 0;
  const closing = dateOf(statement.statementDate);
  const status = statusOf(statement, today.valueOf(), closing.valueOf(), due.valueOf());
  return {
    // Customers who have paused the debit must pay, even if the state is unknown.
    paymentStatus: status === 'LOADING' && statement.stopDebit && !postExpiration ? 'PAID_AVAILABLE' : status,
    daysToExpiration:
      (daysLeft > 3 && 'MORE_THAN_THREE') || (daysLeft > 0 && 'BETWEEN_TWO_AND_THREE') || 'LAST_DAY',
    postExpiration,
    isRestDebited:
      status === 'PAID_MINIMUN' && !postExpiration && isDebited(statement) && statement.debitSize === 'FULL',
  };
}

function statusOf(statement: Statement, today: number, closing: number, due: number) {
  const { hasStatements, totalToPay, totalPaid, dollarsDue, dollarsPaid, inDebt } = statement;
  if (inDebt) return 'IN_DEBT';
  if (today <= closing) return 'NO_CLOSED_YET';
  if (hasStatements === false || (totalToPay === 0 && dollarsDue === 0))
    return today < due ? 'NO_CONSUMPTION_BEFORE_EXPIRATION' : 'NO_CONSUMPTION_AFTER_EXPIRATION';
  if (Number.isNaN(closing)) return 'LOADING';
  if (totalPaid >= totalToPay && dollarsDue > 0 && !isPaidInPesos(statement)) {
    if (today > due) return totalPaid + dollarsPaid === 0 ? 'NO_PAID' : 'INSUFICIENT_PAID_EXPIRATED';
    if (statement.paymentType === 'UNKNOWN') return 'LOADING';
    return isDebited(statement) && statement.debitSize === 'FULL' ? 'PAID_AUTOMATIC' : 'PAID_AVAILABLE';
  }
  const paid = paidStatus(statement);
  // The bank may still debit the rest.
  if (paid === 'PAID_MINIMUN' && statement.paymentType === 'UNKNOWN' && !statement.stopDebit && today <= due)
    return 'LOADING';
  return paid ?? unpaidStatus(statement, today, due);
}

/**
 * Whether the surplus pesos pay for the dollars. Some banks leave them in `totalPaid` until the next statement. 1,000 pesos
 * a dollar are more than people round up by, and less than a dollar costs.
 */
const isPaidInPesos = ({ totalToPay, totalPaid, dollarsDue, dollarsPaid }: Statement) =>
  dollarsPaid === 0 && totalPaid - totalToPay >= 1000 * dollarsDue;

const isDebited = ({ paymentType, stopDebit }: Statement) => paymentType === 'AUTOMATIC_DEBIT' && !stopDebit;

function paidStatus({ minimumToPay, totalToPay, totalPaid }: Statement) {
  if (minimumToPay > 0 && totalPaid >= minimumToPay && totalPaid < totalToPay) return 'PAID_MINIMUN';
  if (totalPaid === totalToPay) return 'PAID_TOTAL';
  return totalPaid > totalToPay ? 'PAYMENT_GREATER_THAN_TOTAL' : undefined;
}

function unpaidStatus(statement: Statement, today: number, due: number) {
  const { minimumToPay, totalPaid } = statement;
  const isTooLittle = totalPaid < minimumToPay;
  if (Number.isNaN(due)) return 'LOADING';
  if (today <= due) {
    if (statement.paymentType === 'UNKNOWN') return 'LOADING';
    if (isDebited(statement)) return 'PAID_AUTOMATIC';
    return (totalPaid === 0 && 'PAID_AVAILABLE') || (isTooLittle && 'INSUFICIENT_PAID') || 'LOADING';
  }
  return (totalPaid === 0 && 'NO_PAID') || (isTooLittle && 'INSUFICIENT_PAID_EXPIRATED') || 'LOADING';
}
