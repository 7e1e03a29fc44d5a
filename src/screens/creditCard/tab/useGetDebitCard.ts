import { useState } from 'react';

import { EnumCardStatus } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import { useAnswer } from '@/utils/useAnswer';

import { debitCardsOf } from './debitCardsOf';

/** The customer's debit cards. After a failure the last ones known stay. */
export function useGetDebitCard({ account = '' }: { account: string | undefined }) {
  const [hasFailed, setFailed] = useState(false);
  const { answer, loading, askAgain } = useAnswer({
    about: account,
    async ask() {
      const cards = await DebitCardService.getCards(account);
      setFailed(false);
      return debitCardsOf(cards);
    },
    onFailure: () => setFailed(true),
  });
  return {
    loading,
    getDebitCard: askAgain,
    debitCardStatus: EnumCardStatus.LOADING as EnumCardStatus,
    ...answer,
    ...(hasFailed && { debitCardStatus: EnumCardStatus.ERROR_FETCHING }),
  };
}
