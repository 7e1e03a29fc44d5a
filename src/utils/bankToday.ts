import { type Dayjs, dayjs } from './dayjs';

/**
 * Today at the bank. A customer abroad may already live in tomorrow, but what they pay is dated in Buenos Aires, which
 * keeps one offset all year.
 */
export const bankToday = (): Dayjs => dayjs.utc().subtract(3, 'hour').startOf('day');
