import { useState } from 'react';

import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { CreditCardsService } from '@/services/CreditCardsService';
import SessionStore from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { checkCreditCardFlowStatus } from './checkCreditCardFlowStatus';

const { APPROVED, DISABLED, ERROR_FETCHING, INACTIVE, LOADING } = EnumCreditCardStatus;

/** Cards that the store holds are those of the session: payments and activations keep them fresh there. */
async function loadCreditCards(account: string): Promise<void> {
  if (storeHolder.current?.getState().app.creditCards?.length) return;
  await CreditCardsService.getCreditCards(SessionStore.user.taxInfo.docId, account);
}

/** The customer's credit cards, as the store has them once they were asked for. */
export function useGetCreditCards({ account = '' }: { account: string | undefined }) {
  const first = useStore(({ app }) => app.creditCards?.[0]);
  const [result, setResult] = useState<'none yet' | 'answered' | 'failed'>('none yet');
  const { loading, askAgain } = useAnswer({
    about: account,
    async ask() {
      if (!(await checkCreditCardFlowStatus())) return;
      await loadCreditCards(account);
      setResult('answered');
    },
    onFailure: () => setResult('failed'),
  });

  const isKnown = result !== 'none yet';
  const status = first?.status ?? (result === 'failed' ? ERROR_FETCHING : DISABLED);
  return {
    loading,
    getCreditCard: askAgain,
    /** The customer's own card, in use or cancelled. */
    creditCardHeader: isKnown && (status === APPROVED || status === INACTIVE) ? first : undefined,
    /** LOADING, too, while the bank has its credit cards off. */
    creditCardStatus: loading || !isKnown ? LOADING : status,
  };
}
