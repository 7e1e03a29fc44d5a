import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { getText } from '@/i18n/getText';
import Formatter from '@/utils/Formatter';

import { weekdayOf } from './weekdayOf';

/** Describes in a few words how often a scheduled transfer is made, and when next. */
export function describeNextRun(type: EnumScheduledTransferType, day: string): string {
  if (!day) return getText(`transfers.scheduleTransfer.${type}`); // the bank may send no next day for a paused one
  const date = Formatter.dateCompleteYear(day);
  switch (type) {
    case 'UNIQUE':
      return date;
    case 'ONEWEEK':
      return getText('transfers.scheduleTransfer.oneWeekFooter', { day: weekdayOf(day), date });
    case 'TWOWEEK':
      return getText('transfers.scheduleTransfer.twoWeekFooter', { date });
    case 'MONTH':
      return getText('transfers.scheduleTransfer.monthFooter', { date });
    default:
      return '';
  }
}
