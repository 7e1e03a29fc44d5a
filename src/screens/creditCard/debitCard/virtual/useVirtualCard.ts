import { useRef } from 'react';

import { EnumCardStatus, EnumCardTypes } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { lookLater } from '@/utils/bankNews';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import { currentCard } from '../currentCard';
import { useDebitDetail } from '../useDebitDetail';
import { reportOnce } from './reportOnce';

const DEAD: readonly string[] = [EnumCardStatus.DENUNCIATE, EnumCardStatus.DISABLED];

async function successorOf(reported: readonly string[], account: string): Promise<DebitCard> {
  const cards = await DebitCardService.getCards(account);
  const next = currentCard(
    cards.filter(({ token, status }) => !reported.includes(token) && !DEAD.includes(status)),
    EnumCardTypes.DIGITAL,
  );
  if (!next) throw new Error('The bank has made no other card yet');
  return next;
}

/** Returns the virtual card to show: the one that the page was opened with or, once it is reported, the new one. */
export function useVirtualCard(first: DebitCard, onReported: () => void) {
  const account = useStore(({ app }) => app.accounts[0]?.account) ?? '';
  const reported = useStore(({ app }) => app.reportedCards);
  const isGone = reported.includes(first.token);
  const reporting = useRef<{ token: string; send: () => Promise<void> }>(undefined);
  const { loading: isReporting, waitFor } = useLoading();
  const next = useAnswer({
    about: reported.join(),
    lasts: true,
    ask: async () => (isGone ? successorOf(reported, account) : first),
  });
  const card = isGone ? next.answer : first;
  const detail = useDebitDetail(card);
  const { answer, loading, askAgain } = card ? detail : next;

  return {
    card: card && { ...card, ...detail.answer },
    loading: loading || isReporting,
    /** Loads again what failed; `undefined` if nothing did. */
    retry: answer || loading ? undefined : askAgain,
    async report() {
      if (!card) return showGenericError();
      const { token } = card;
      if (reporting.current?.token !== token) {
        const end = () => {
          AppActions.setReportedCards({ reportedCards: [...reported, token] });
          onReported();
          void lookLater(); // the new card gets its security code a minute later
        };
        reporting.current = { token, send: reportOnce({ account, token, onReported: end }) };
      }
      await waitFor(reporting.current.send());
    },
  };
}
