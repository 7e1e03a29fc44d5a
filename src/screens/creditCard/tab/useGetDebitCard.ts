import { EnumCardStatus } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import { useAnswer } from '@/utils/useAnswer';

import { debitCardsOf } from './debitCardsOf';

/** The customer's debit cards. */
export function useGetDebitCard({ account = '' }: { account: string | undefined }) {
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    about: account,
    ask: async () => debitCardsOf(await DebitCardService.getCards(account)),
  });
  return {
    loading,
    getDebitCard: askAgain,
    debitCardStatus: EnumCardStatus.LOADING as EnumCardStatus,
    ...answer,
    ...(hasFailed && { debitCardStatus: EnumCardStatus.ERROR_FETCHING }),
  };
}
