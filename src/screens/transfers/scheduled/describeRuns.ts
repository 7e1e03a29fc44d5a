import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { getText } from '@/i18n/getText';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';

import { weekdayOf } from './weekdayOf';

/** When a transfer that begins on a day is going to be made, in a sentence. */
export function describeRuns(type: EnumScheduledTransferType, day: string): string {
  switch (type) {
    case 'UNIQUE':
      return getText('transfers.scheduleTransfer.unicaVezMsg', { date: Formatter.date(day) });
    case 'ONEWEEK':
      return getText('transfers.scheduleTransfer.unaVezPorSemanaMsg', { day: weekdayOf(day) });
    case 'TWOWEEK':
      return getText('transfers.scheduleTransfer.unaVezCadaDosSemanasMsg', { day: weekdayOf(day) });
    case 'MONTH':
      return getText('transfers.scheduleTransfer.unaVezPorMesMsg', { day: calendarDay(day).date() });
    default:
      return '';
  }
}
