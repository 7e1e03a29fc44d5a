import { symbolOf } from '@/constants/currencies';
import type { FciFund } from '@/services/FciService.types';
import { useStore } from '@/store/useStore';

/** A fund by its code, if the home could load it, and the sign of its currency: none for one that isn't known. */
export function useFund(species: string | undefined): { fund: FciFund | undefined; symbol: string } {
  const fund = useStore(({ app }) => app.funds.find((each) => each.species === species));
  return { fund, symbol: (fund && symbolOf(fund.currency ?? 'ARS')) ?? '' };
}
