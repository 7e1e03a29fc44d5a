import { useState } from 'react';

import { getText } from '@/i18n/getText';
import Toast from '@/utils/Toast';
import { useLoading } from '@/utils/useLoading';

import { pauseDebit } from './pauseDebit';

/** Pauses the automatic debit of this statement. */
export function useSetStopDebit({ token }: { token: string }) {
  const { loading, waitFor } = useLoading();
  const [stopDebitNow, setStopped] = useState(false);

  function end() {
    Toast.show(getText('paymentCreditCard.paused'));
    setStopped(true);
  }
  const setStopDebit = () => waitFor(pauseDebit(token, end));

  return { loading, setStopDebit, stopDebitNow };
}
