import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { getText } from '@/i18n/getText';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';

import { describeNextRun } from './describeNextRun';
import { weekdayOf } from './weekdayOf';

/** Whether a monthly transfer may run on this day only because the month has no later one. */
function isCutShort(day: string): boolean {
  const date = calendarDay(day);
  return date.date() === date.daysInMonth() && date.date() < 31;
}

/**
 * Describes when a transfer is going to be made, in a sentence. `isChosen` tells whether the customer chose the day, or
 * the bank says that the next run is on it.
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
