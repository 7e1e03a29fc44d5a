import { symbolOf } from '@/constants/currencies';
import type { FciFund } from '@/services/FciService.types';
import { useStore } from '@/store/useStore';

/** Returns a fund from the store by its code, and its currency's symbol: empty while the fund is unknown. */
export function useFund(species: string | undefined): { fund: FciFund | undefined; symbol: string } {
  const fund = useStore(({ app }) => app.funds.find((each) => each.species === species));
  return { fund, symbol: (fund && symbolOf(fund.currency ?? 'ARS')) ?? '' };
}
