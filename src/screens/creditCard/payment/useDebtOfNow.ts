import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { loadCardDebts } from '@/services/creditCards/ownCreditCards';
import { lookOnce } from '@/services/lookFor';
import { useStore } from '@/store/useStore';
import { useIsSeen } from '@/utils/useIsSeen';
import { useLoading } from '@/utils/useLoading';

import type { CreditCardNavigation } from '../CreditCardStackParams';
import { isStatementPaid } from './amountsToPay';

/**
 * Keeps customers from paying a statement that was paid on another device. When a payment begins, loads the card again:
 * `loading` is true meanwhile. If the bank doesn't answer in time, the known debt can be paid.
 */
export function useDebtOfNow({ isFirst }: { isFirst: boolean }) {
  const { navigate } = useNavigation<CreditCardNavigation>();
  const card = useStore(({ app }) => app.creditCards?.[0]);
  const { loading, waitFor } = useLoading();
  const isSeen = useIsSeen();
  const isPaid = card !== undefined && isStatementPaid(card.detail);
  const [wasPaid] = useState(isPaid);
  const begin = useEffectEvent(() => {
    if (isFirst && card) void waitFor(lookOnce(loadCardDebts));
  });
  useEffect(() => begin(), []);

  // The page would now offer the purchases since the statement as the total. The card's page says that it is paid.
  const mustLeave = isSeen && isPaid && !wasPaid;
  useEffect(() => {
    if (mustLeave) navigate('CreditCardMainScreen');
  }, [mustLeave, navigate]);
  return { loading };
}
