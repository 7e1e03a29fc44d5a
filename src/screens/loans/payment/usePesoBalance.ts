import { isArsCurrencyCode } from '@/constants/currencies';
import { useStore } from '@/store/useStore';

/** What the account holds from which loans are paid. */
export const usePesoBalance = (): number =>
  useStore(({ app }) => app.accounts).find(({ currency }) => isArsCurrencyCode(currency))?.countableBalance ??
  0;
