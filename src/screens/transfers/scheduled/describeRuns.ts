import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { getText } from '@/i18n/getText';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';

import { describeNextRun } from './describeNextRun';
import { weekdayOf } from './weekdayOf';

/** Whether this is the last day of a short month, on which monthly transfers for a later day may run, too. */
function isCutShort(day: string): boolean {
  const date = calendarDay(day);
  return date.date() === date.daysInMonth() && date.date() < 31;
}

/**
 * Describes in a sentence when a transfer is going to be made. `isChosen`: whether `day` is the customer's choice. If
 * not, it is the bank's date of the next run.
 */
export function describeRuns(type: EnumScheduledTransferType, day: string, isChosen = true): string {
  switch (type) {
    case 'UNIQUE':
      return getText('transfers.scheduleTransfer.unicaVezMsg', { date: Formatter.date(day) });
    case 'ONEWEEK':
      return getText('transfers.scheduleTransfer.unaVezPorSemanaMsg', { day: weekdayOf(day) });
    case 'TWOWEEK':
      return getText('transfers.scheduleTransfer.unaVezCadaDosSemanasMsg', { day: weekdayOf(day) });
    case 'MONTH':
      if (!isChosen && isCutShort(day)) return describeNextRun(type, day);
      return getText('transfers.scheduleTransfer.unaVezPorMesMsg', { day: calendarDay(day).date() });
    default:
      return '';
  }
}
