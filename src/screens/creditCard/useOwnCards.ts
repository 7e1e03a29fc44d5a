import { ownCreditCards } from '@/services/creditCards/ownCreditCards';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the customer's credit cards into the store when the page opens, and after each payment or other order. */
export const useOwnCards = () => useAnswer({ about: '', ask: ownCreditCards });
