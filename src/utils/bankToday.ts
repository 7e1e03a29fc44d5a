import { calendarDay } from './calendarDay';
import { type Dayjs, dayjs } from './dayjs';

/**
 * Today's date in Buenos Aires, by which the bank dates payments: a phone abroad may show another day. The offset is
 * fixed, without daylight saving time. Can be compared with any `calendarDay`.
 */
export const bankToday = (): Dayjs => calendarDay(dayjs.utc().subtract(3, 'hour').format('YYYY-MM-DD'));

/** Today's date as "2025-03-10": the end of the period that pages ask the bank for. */
export const currentDay = (): string => bankToday().format('YYYY-MM-DD');

/**
 * Tomorrow's date: the end of the period in which the app looks for an order that it has just sent. For a phone whose
 * clock is slow, the bank's day begins early, and today's list would lack the order.
 */
export const latestDay = (): string => bankToday().add(1, 'day').format('YYYY-MM-DD');
