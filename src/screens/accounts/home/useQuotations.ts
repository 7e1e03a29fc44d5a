import { DollarMepService } from '@/services/DollarMepService';
import { noop } from '@/utils/noop';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

type Prices = { purchase: number; sale: number };

/** Loads both prices, and throws if one is missing: the other alone would mislead. */
async function getPrices(): Promise<Prices> {
  const [purchase, sale] = await Promise.all([
    DollarMepService.getPurchasePrice(),
    DollarMepService.getSalePrice(),
  ]);
  if (![purchase, sale].every(({ price }) => Number(price) > 0)) throw new Error('There is no price');
  return { purchase: purchase.price, sale: sale.price };
}

/** Loads the prices of dollars bought or sold through bonds. After a failed refresh, there are none. */
export function useQuotations() {
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    isFixed: true,
    ask: () => briefly(getPrices),
    onFailure: noop, // the widget shows the failure
  });
  return { prices: hasFailed ? undefined : answer, loading, refreshQuotations: askAgain };
}
