import { calendarDay } from './calendarDay';
import { type Dayjs, dayjs } from './dayjs';

/**
 * Today's date in Buenos Aires, by which the bank dates payments: a phone abroad may show another day. The offset is
 * fixed, without daylight saving time. Can be compared with any `calendarDay`.
 */
export const bankToday = (): Dayjs => calendarDay(dayjs.utc().subtract(3, 'hour').format('YYYY-MM-DD'));

/**
 * The end of the period for which to ask the bank for the latest orders: tomorrow. For a phone whose clock is slow, the
 * bank's day begins early, and today's list would lack the newest order.
 */
export const latestDay = (): string => bankToday().add(1, 'day').format('YYYY-MM-DD');
