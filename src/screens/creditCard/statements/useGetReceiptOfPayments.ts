import { CreditCardsService } from '@/services/CreditCardsService';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the payments of a month. Without a month the list is empty. */
export const useGetReceiptOfPayments = (month = '') =>
  useAnswer({
    about: month,
    ask: async () => (month ? CreditCardsService.getReceiptOfPayments(month) : []),
  });
