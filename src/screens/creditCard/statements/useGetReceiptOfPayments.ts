import { CreditCardsService } from '@/services/CreditCardsService';
import { useAnswer } from '@/utils/useAnswer';

/** What was paid in the month chosen last. */
export const useGetReceiptOfPayments = (month = '') =>
  useAnswer({
    about: month,
    ask: async () => (month ? CreditCardsService.getReceiptOfPayments(month) : []),
  });
