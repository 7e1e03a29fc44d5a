import { useAccountIn } from '@/store/useAccountIn';

/** What the account holds from which loans are paid. */
export const usePesoBalance = (): number => useAccountIn('ARS')?.countableBalance ?? 0;
