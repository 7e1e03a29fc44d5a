import { accountIn } from './accountIn';
import { useStore } from './useStore';

/** The customer's own account in a currency, as the store knows it now. */
export const useAccountIn = (currency: string | undefined) =>
  useStore(({ app }) => accountIn(currency, app.accounts));
