import { useLastWhile } from '@/components/modals/useLastWhile';
import { EnumCardStatus } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { debitCardsOf } from './debitCardsOf';

/** The customer's debit cards. Those that were known stay while asking anew fails. */
export function useGetDebitCard({ account = '' }: { account: string | undefined }) {
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    about: account,
    ask: () => DebitCardService.getCards(account),
  });
  const reported = useStore(({ app }) => app.reportedCards);
  const cards = useLastWhile(answer !== undefined, answer)?.filter(({ token }) => !reported.includes(token));
  return {
    loading,
    getDebitCard: askAgain,
    debitCardStatus: EnumCardStatus.LOADING as EnumCardStatus,
    ...(cards && debitCardsOf(cards)),
    ...(hasFailed && { debitCardStatus: EnumCardStatus.ERROR_FETCHING }),
  };
}
