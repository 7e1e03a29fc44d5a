import { useRef, useState } from 'react';

import { EnumCardTypes } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { currentCard } from '../currentCard';
import { reportOnce } from './reportOnce';

const showFailure = () => AppActions.showError({ errorModal: { show: true } });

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
    async showSuccessor() {
      setBusy(true);
      try {
        const cards = await DebitCardService.getCards(account);
        // The list may still hold the reported card as if nothing had happened.
        const others = cards.filter((each) => each.token !== token);
        const next = currentCard(others, EnumCardTypes.DIGITAL);
        if (!next) throw new Error('The bank has made no other card yet');
        setCard(next);
      } catch {
        showFailure();
      }
      setBusy(false);
    },
  };
}
