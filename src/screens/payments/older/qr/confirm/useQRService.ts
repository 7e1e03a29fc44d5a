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

/** So long the full bar is seen, green or red, before the result takes its place. */
const GOOD_MS = 1100;
const BAD_MS = 1300;

/** Pays a shop's order and tells how far it is. */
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
    // Nothing appears over what the customer does by now.
    if (isOpen.current) showQRResult(navigation, payment.paymentOrder, outcome);
  }
  const [order] = useState(() =>
    orderOnce({
      send: qrSender(payment, (left) => setProgress(calcProgressBar(left))),
      onRefused() {
        ending.current = end('refused');
      },
      async onAccepted(outcome) {
        orderEnded({ isUnsure: outcome === 'pending' }); // the shop's side decides after the bank has taken it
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
