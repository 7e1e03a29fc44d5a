import { getText } from '@/i18n/getText';
import { calendarDay } from '@/utils/calendarDay';

/** Returns the day of the week, in the form that follows "cada" and "los días". */
export const weekdayOf = (day: string): string =>
  getText(`transfers.scheduleTransfer.weekdays.${calendarDay(day).day()}`);
