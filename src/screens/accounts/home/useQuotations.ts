import { DollarMepService } from '@/services/DollarMepService';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

type Prices = { purchase: number; sale: number };

/** Both or none: one price alone would mislead. */
async function getPrices(): Promise<Prices | null> {
  try {
    const [purchase, sale] = await Promise.all([
      DollarMepService.getPurchasePrice(),
      DollarMepService.getSalePrice(),
    ]);
    const areKnown = [purchase, sale].every(({ price }) => Number(price) > 0);
    return areKnown ? { purchase: purchase.price, sale: sale.price } : null;
  } catch {
    return null; // the widget says so, and offers to ask again
  }
}

/** What a dollar costs through bonds. The prices are null when the bank couldn't tell them. */
export function useQuotations() {
  const { answer, loading, askAgain } = useAnswer({ about: 'prices', ask: getPrices, onFailure: noop });
  return { prices: answer, loading, refreshQuotations: askAgain };
}
