import { bankToday } from '@/utils/bankToday';

/** Tomorrow: the first day that a transfer can be scheduled for, "2025-03-10". */
export const firstDay = (): string => bankToday().add(1, 'day').format('YYYY-MM-DD');
