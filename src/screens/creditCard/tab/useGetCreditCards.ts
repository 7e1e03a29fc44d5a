import { useState } from 'react';

import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { FlowTypes } from '@/constants/FlowTypes';
import { ownCreditCards } from '@/services/creditCards/ownCreditCards';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

const { APPROVED, DISABLED, ERROR_FETCHING, INACTIVE, LOADING } = EnumCreditCardStatus;

const askCards = () => unlessClosed(FlowTypes.CREDIT_CARDS, () => ownCreditCards({ isAnew: true }));

/** Loads the customer's credit cards into the store, and returns their state for the cards tab. */
export function useGetCreditCards({ account = '' }: { account: string | undefined }) {
  const first = useStore(({ app }) => app.creditCards?.[0]);
  /** The account whose cards were loaded. They stay on the page if the bank switches the feature off later. */
  const [owner, setOwner] = useState<string>();
  const { loading, hasFailed, askAgain } = useAnswer({
    about: account,
    ask: askCards,
    onFailure: noop, // the status says so
    keep({ notice }) {
      if (!notice) setOwner(account);
    },
    onFirst({ notice }) {
      if (notice) showMessageInfo(notice.body, notice.title);
    },
  });

  const isTold = hasFailed || owner === account;
  const known = first?.status ?? DISABLED;
  const status = hasFailed ? ERROR_FETCHING : known;
  return {
    loading,
    getCreditCard: askAgain,
    /** The customer's own card, in use or cancelled. After a failure, the one that was loaded before. */
    creditCardHeader: isTold && (known === APPROVED || known === INACTIVE) ? first : undefined,
    creditCardStatus: isTold && !loading ? status : LOADING,
  };
}
