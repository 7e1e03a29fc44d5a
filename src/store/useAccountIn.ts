import { accountIn } from './accountIn';
import { useStore } from './useStore';

/** Returns the customer's account in a currency, from the store. */
export const useAccountIn = (currency: string | undefined) =>
  useStore(({ app }) => accountIn(currency, app.accounts));
