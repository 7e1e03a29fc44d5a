import { DollarMepService } from '@/services/DollarMepService';
import { showGenericError } from '@/store/showGenericError';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the dollar's prices of the last seven days, the oldest first, and today's change. */
export function useHistoricalPriceChart() {
  const { answer: prices = [] } = useAnswer({
    ask: DollarMepService.getHistoricalPrice,
    onFailure: showGenericError,
  });
  const { answer: today } = useAnswer({ ask: DollarMepService.getPurchasePrice });
  const known = prices.filter(({ price }) => Number(price) > 0);
  const points = known.reverse().map(({ quotationDate, price }) => ({
    value: Number(price),
    label: Formatter.date(quotationDate, 'DD/MM'),
    name: Formatter.date(quotationDate, 'DD/MM/YYYY'),
    text: Formatter.currency(Number(price), '$'),
  }));
  return { points, today };
}
