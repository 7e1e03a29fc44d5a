import { getText } from '@/i18n/getText';
import { calendarDay } from '@/utils/calendarDay';

/** The day of the week, as it follows "cada" and "los días". */
export const weekdayOf = (day: string): string =>
  getText(`transfers.scheduleTransfer.weekdays.${calendarDay(day).day()}`);
