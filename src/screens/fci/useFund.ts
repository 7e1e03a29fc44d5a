import { symbolOf } from '@/constants/currencies';
import { useStore } from '@/store/useStore';

/**
 * Returns a fund from the store by its code, and its currency's symbol. The symbol is empty until the list of funds is
 * loaded. A fund that isn't in the list is in pesos.
 */
export function useFund(species: string | undefined) {
  const isLoaded = useStore(({ app }) => app.funds.length > 0);
  const fund = useStore(({ app }) => app.funds.find((each) => each.species === species));
  const symbol = isLoaded ? symbolOf(fund?.currency ?? 'ARS') : undefined;
  return { fund, isLoaded, symbol: symbol ?? '' };
}
