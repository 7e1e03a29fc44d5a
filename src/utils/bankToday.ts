import { calendarDay } from './calendarDay';
import { type Dayjs, dayjs } from './dayjs';

/**
 * Today at the bank. A customer abroad may already live in tomorrow, but what they pay is dated in Buenos Aires, which
 * keeps one offset all year. Compares with every other `calendarDay`.
 */
export const bankToday = (): Dayjs => calendarDay(dayjs.utc().subtract(3, 'hour').format('YYYY-MM-DD'));
