// Months, each written as its first day ("2024-03-01"): currentMonth, monthAfter, lastDayOf.
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

export const currentMonth = (): string => `${bankToday().format('YYYY-MM')}-01`;

/** Returns the month that is `count` months later, or earlier if negative. */
export const monthAfter = (month: string, count: number): string => Formatter.addDate(month, count, 'month');

export const lastDayOf = (month: string): string => Formatter.addDate(monthAfter(month, 1), -1, 'day');
