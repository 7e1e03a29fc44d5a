import { useAccountIn } from '@/store/useAccountIn';

/** Returns the balance of the peso account, from which loans are paid. */
export const usePesoBalance = (): number => useAccountIn('ARS')?.countableBalance ?? 0;
