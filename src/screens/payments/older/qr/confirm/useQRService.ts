import { useEffect, useRef, useState } from 'react';

import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { orderEnded } from '@/utils/bankNews';
import { useLoading } from '@/utils/useLoading';
import { timeout } from '@/utils/wait';

import type { QRNavigation, QRPayment } from '../QRStackParams';
import { calcProgressBar } from './calcProgressBar';
import type { QROutcome } from './followPayment';
import { qrSender } from './qrSender';
import { showQRResult } from './showQRResult';

/** For how long the full progress bar shows before the result: `GOOD_MS` in green, `BAD_MS` in red. */
const GOOD_MS = 1100;
const BAD_MS = 1300;

/** Returns a function that pays a shop's order, and the progress of the payment. */
export function useQRService(payment: QRPayment, navigation: QRNavigation<'QRConfirmScreen'>) {
  const { loading, waitFor } = useLoading();
  const [error, setError] = useState(false);
  const [progress, setProgress] = useState(0);
  const ending = useRef<Promise<void>>(undefined);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function end(outcome: QROutcome) {
    const isGood = outcome === 'paid' || outcome === 'pending';
    setProgress(1);
    setError(!isGood);
    await timeout(isGood ? GOOD_MS : BAD_MS);
    // If the customer has left the page, the result doesn't interrupt them.
    if (isOpen.current) showQRResult(navigation, payment.paymentOrder, outcome);
  }
  const [order] = useState(() =>
    orderOnce({
      send: qrSender(payment, (left) => setProgress(calcProgressBar(left))),
      onRefused() {
        ending.current = end('refused');
      },
      async onAccepted(outcome) {
        orderEnded({ isUnsure: outcome === 'pending' }); // balances may have changed since the bank's answer
        await end(outcome);
      },
      place: getText('accountMovements.lastMovements'),
    }),
  );

  async function pay() {
    setError(false);
    setProgress(0);
    await order(undefined);
    await ending.current;
  }
  return { loading, error, progress, isWanted: order.isWanted, handlePayment: () => waitFor(pay()) };
}
