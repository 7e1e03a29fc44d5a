import { useRef } from 'react';

import { EnumCardTypes } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard, DebitCardDetail } from '@/services/DebitCardService.types';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import { currentCard } from '../currentCard';
import { reportOnce } from './reportOnce';

async function successorOf(reported: readonly string[], account: string): Promise<DebitCard> {
  const cards = await DebitCardService.getCards(account);
  const next = currentCard(
    cards.filter(({ token }) => !reported.includes(token)),
    EnumCardTypes.DIGITAL,
  );
  if (!next) throw new Error('The bank has made no other card yet');
  return next;
}

/** The virtual card on show: the one that the customer came with, and after a report its successor. */
export function useVirtualCard(first: DebitCard, onReported: () => void) {
  const account = useStore(({ app }) => app.accounts[0]?.account) ?? '';
  const reported = useStore(({ app }) => app.reportedCards);
  const isGone = reported.includes(first.token);
  const reporting = useRef<{ token: string; send: () => Promise<void> }>(undefined);
  const { loading: isReporting, waitFor } = useLoading();
  const { answer, loading, askAgain } = useAnswer({
    about: reported.join(),
    async ask() {
      const card = isGone ? await successorOf(reported, account) : first;
      return { ...card, ...(await DebitCardService.getDebitDetail(card.token)) };
    },
  });
  const card: (DebitCard & Partial<DebitCardDetail>) | undefined = answer ?? (isGone ? undefined : first);

  return {
    card,
    loading: loading || isReporting,
    /** The card, or what stands on it, couldn't be had. */
    retry: answer || loading ? undefined : askAgain,
    async report() {
      if (!card) return;
      const { token } = card;
      if (reporting.current?.token !== token) {
        const end = () => {
          AppActions.setReportedCards({ reportedCards: [...reported, token] });
          onReported();
        };
        reporting.current = { token, send: reportOnce({ account, token, onReported: end }) };
      }
      await waitFor(reporting.current.send());
    },
  };
}
