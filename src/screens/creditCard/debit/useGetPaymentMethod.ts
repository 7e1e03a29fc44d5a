import { useState } from 'react';

import type { EnumCreditCardStatus } from '@/constants/EnumCards';
import { CreditCardsService } from '@/services/CreditCardsService';

/** Whether the bank says that the automatic debit of this statement is paused. Nothing when it doesn't say. */
export function useGetPaymentMethod({ token, status }: { token: string; status: EnumCreditCardStatus }) {
  const [loading, setLoading] = useState(false);
  const [statusStopDebit, setStatus] = useState<boolean>();

  async function getPaymentMethod(): Promise<void> {
    setLoading(true);
    const info = await CreditCardsService.getPaymentInfo(token, status).catch(() => undefined);
    setStatus(info?.stopDebit);
    setLoading(false);
  }

  return { loading, getPaymentMethod, statusStopDebit };
}
