import { ownCreditCards } from '@/services/creditCards/ownCreditCards';
import { useAnswer } from '@/utils/useAnswer';

/**
 * Loads the customer's credit cards into the store when the page opens, and after each payment or other order. With
 * `mayLackParts`, cards whose payment method failed to load aren't loaded again.
 */
export const useOwnCards = (how: { mayLackParts?: boolean } = {}) =>
  useAnswer({ ask: () => ownCreditCards(how) });
