import { useRef, useState } from 'react';

import { EnumCardTypes } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { currentCard } from '../currentCard';
import { reportOnce } from './reportOnce';

function showFailure() {
  showGenericError();
}

async function successorOf(token: string, account: string): Promise<DebitCard> {
  const cards = await DebitCardService.getCards(account);
  // The list may still hold the reported card as if nothing had happened.
  const next = currentCard(
    cards.filter((card) => card.token !== token),
    EnumCardTypes.DIGITAL,
  );
  if (!next) throw new Error('The bank has made no other card yet');
  return next;
}

/** The virtual card on show: the one that the customer came with, and after a report its successor. */
export function useVirtualCard(first: DebitCard, onReported: () => void) {
  const account = useStore(({ app }) => app.accounts[0]?.account) ?? '';
  const [card, setCard] = useState(first);
  const [isBusy, setBusy] = useState(false);
  const reporting = useRef<{ token: string; send: () => Promise<void> }>(undefined);
  const { token } = card;
  const { answer, loading } = useAnswer({
    about: token,
    ask: () => DebitCardService.getDebitDetail(token),
    onFailure: showFailure,
  });

  return {
    card,
    detail: answer ?? { name: card.name, number: card.number },
    loading: loading || isBusy,
    async report() {
      if (reporting.current?.token !== token)
        reporting.current = { token, send: reportOnce({ account, token, onReported }) };
      setBusy(true);
      await reporting.current.send();
      setBusy(false);
    },
    /** Whether the bank has one. */
    async showSuccessor(): Promise<boolean> {
      setBusy(true);
      const next = await successorOf(token, account).catch(showFailure);
      if (next) setCard(next);
      setBusy(false);
      return Boolean(next);
    },
  };
}
