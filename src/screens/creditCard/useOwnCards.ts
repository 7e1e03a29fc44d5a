import { ownCreditCards } from '@/services/creditCards/ownCreditCards';
import { useAnswer } from '@/utils/useAnswer';

/** For a page that tells what is owed on the cards in the store: after a payment they are asked for again. */
export const useOwnCards = () => useAnswer({ about: '', ask: ownCreditCards });
