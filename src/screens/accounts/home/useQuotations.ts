import { DollarMepService } from '@/services/DollarMepService';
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

/** Loads the prices of dollars bought or sold through bonds. */
export function useQuotations() {
  const { answer, loading, askAgain } = useAnswer({ about: 'prices', ask: getPrices });
  return { prices: answer, loading, refreshQuotations: askAgain };
}
