import { useState } from 'react';

import { orderOnce } from '@/navigation/confirm/orderOnce';
import { resetTo } from '@/navigation/resetTo';
import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import type { ModoPaymentRequest, ModoPaymentResult } from '@/services/ModoService.types';
import { orderEnded } from '@/utils/bankNews';
import { useLoading } from '@/utils/useLoading';

import { type ModoPaymentData, totalToPay } from '../ModoPaymentData';
import type { ModoNavigation } from '../ModoStackParams';
import { paymentSender } from './paymentSender';
import { showPaymentError, showRefusal } from './showPaymentError';

/** The payment of one confirmation, from the button to its end. What comes after the customer has left stays untold. */
function paymentOrder(
  data: ModoPaymentData,
  accessToken: string,
  navigation: ModoNavigation<'ConfirmPaymentScreen'>,
) {
  const { paymentDetails, qr } = data;
  const ways = {
    chooseMethod: () =>
      resetTo(navigation, [
        { name: 'MakePaymentScreen', params: { paymentDetails, qr, retryPayment: true } },
      ]),
    enterCode: () =>
      resetTo(navigation, [{ name: 'EnterSecurityCodeCardScreen', params: { data, retryPayment: true } }]),
  };
  function tellEnd(payment: ModoPaymentResult | undefined) {
    orderEnded({ isUnsure: !payment || isPaymentUnderWay(payment) }); // the shop's side decides after the bank has taken it
    if (!navigation.isFocused()) return;
    if (payment?.status !== 'APPROVED') return showPaymentError(payment, ways);
    const done = { totalToPay: totalToPay(data), paymentResponse: payment };
    resetTo(navigation, [{ name: 'PaymentSuccessScreen', params: { data: done } }]);
  }
  return orderOnce({
    send: paymentSender(paymentDetails.merchant_name, accessToken),
    onRefused(error) {
      if (navigation.isFocused()) showRefusal(error);
    },
    onAccepted: tellEnd,
  });
}

/** Pays, and says as long as nobody may leave. */
export function useCreatePayment(
  data: ModoPaymentData,
  accessToken: string,
  navigation: ModoNavigation<'ConfirmPaymentScreen'>,
) {
  const { loading, waitFor } = useLoading();
  // It asks at once what was paid before, to tell this payment from that.
  const [order] = useState(() => paymentOrder(data, accessToken, navigation));
  return {
    loading,
    isWanted: () => waitFor(order.isWanted()),
    createPayment: (request: ModoPaymentRequest) => void waitFor(order(request)),
  };
}
