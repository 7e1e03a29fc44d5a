import { useRef, useState } from 'react';

import { CreditCardsService } from '@/services/CreditCardsService';
import type { PaymentReceiptEntry } from '@/services/CreditCardsService.types';

/**
 * What was paid in the month chosen last. After a failure the page tells to come back later, so `error` stays for as
 * long as it is open.
 */
export function useGetReceiptOfPayments() {
  const [receiptOfPayments, setReceipts] = useState<PaymentReceiptEntry[]>([]);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const asked = useRef('');

  async function getReceiptOfPayments(month: string): Promise<void> {
    asked.current = month;
    setLoading(true);
    const payments = await CreditCardsService.getReceiptOfPayments(month).catch(() => undefined);
    if (asked.current !== month) return;
    if (payments) setReceipts(payments);
    else setError(true);
    setLoading(false);
  }

  return { loading, receiptOfPayments, error, getReceiptOfPayments };
}
