import { dayjs } from '@/utils/dayjs';

/** The first day whose transfers the bank hasn't made yet: today until 8 h in Buenos Aires (11 h UTC), then tomorrow. */
export const nextRunDay = (): string => dayjs.utc().add(13, 'hour').format('YYYY-MM-DD');
