import { EnumCardStatus } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import { debitCardsOf } from './debitCardsOf';

/** Loads the customer's debit cards into the store, and returns what the cards tab shows of them. */
export function useGetDebitCard({ account = '' }: { account: string | undefined }) {
  const { loading, hasFailed, askAgain } = useAnswer({
    about: account,
    ask: () => DebitCardService.getCards(account),
    onFailure: noop, // the status says so
    keep: (debitCards) => AppActions.setDebitCards({ debitCards }),
  });
  const known = useStore(({ app }) => app.debitCards);
  const reported = useStore(({ app }) => app.reportedCards);
  const activated = useStore(({ app }) => app.activatedDebitCard);
  const listed = known?.find(({ token }) => token === activated?.token);
  const newest = listed?.status === EnumCardStatus.INACTIVE ? activated : listed;
  const others = known?.filter(({ token }) => !reported.includes(token) && token !== activated?.token);
  const cards = newest ? [newest, ...(others ?? [])] : others;
  return {
    loading,
    getDebitCard: askAgain,
    debitCardStatus: EnumCardStatus.LOADING as EnumCardStatus,
    ...(cards && debitCardsOf(cards)),
    ...(hasFailed && { debitCardStatus: EnumCardStatus.ERROR_FETCHING }),
  };
}
