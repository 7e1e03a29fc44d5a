import { useState } from 'react';

import { CreditCardsService } from '@/services/CreditCardsService';
import { AppActions } from '@/store/appSlice';
import Toast from '@/utils/Toast';

/** Pauses the automatic debit of this statement. */
export function useSetStopDebit({ token }: { token: string }) {
  const [loading, setLoading] = useState(false);
  const [stopDebitNow, setStopped] = useState(false);

  async function setStopDebit(): Promise<void> {
    setLoading(true);
    const isStopped = await CreditCardsService.stopDebit(token).then(
      () => true,
      () => false,
    );
    if (isStopped) {
      Toast.show('Pago pausado exitosamente.');
      setStopped(true);
    } else AppActions.showError({ errorModal: { show: true } });
    setLoading(false);
  }

  return { loading, setStopDebit, stopDebitNow };
}
