import { useState } from 'react';

import { AppActions } from '@/store/appSlice';
import Toast from '@/utils/Toast';

import { pauseDebit } from './pauseDebit';

/** Pauses the automatic debit of this statement. */
export function useSetStopDebit({ token }: { token: string }) {
  const [loading, setLoading] = useState(false);
  const [stopDebitNow, setStopped] = useState(false);

  function end() {
    Toast.show('Pago pausado exitosamente.');
    setStopped(true);
  }
  async function setStopDebit(): Promise<void> {
    setLoading(true);
    await pauseDebit(token).then(end, () => AppActions.showError({ errorModal: { show: true } }));
    setLoading(false);
  }

  return { loading, setStopDebit, stopDebitNow };
}
