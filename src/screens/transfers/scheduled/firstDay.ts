import { bankToday } from '@/utils/bankToday';

/** Returns tomorrow, the first day that a transfer can be scheduled for, as "2025-03-10". */
export const firstDay = (): string => bankToday().add(1, 'day').format('YYYY-MM-DD');
