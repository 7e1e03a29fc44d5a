import { useState } from 'react';

import { orderOnce } from '@/navigation/confirm/orderOnce';
import { resetTo } from '@/navigation/resetTo';
import { ServiceError } from '@/services/http/ServiceError';
import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import type { ModoPaymentRequest } from '@/services/ModoService.types';
import { orderEnded } from '@/utils/bankNews';
import { useLoading } from '@/utils/useLoading';

import { type ModoPaymentData, totalToPay } from '../ModoPaymentData';
import type { ModoNavigation } from '../ModoStackParams';
import { type PaymentEnd, paymentSender } from './paymentSender';
import { showPaymentError, showRefusal } from './showPaymentError';

/** Creates the order that pays, and shows its result unless the customer has left the screen. */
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
  function tellEnd(payment: PaymentEnd) {
    orderEnded({ isUnsure: !payment || isPaymentUnderWay(payment) }); // a pending payment may still be refused
    if (!navigation.isFocused()) return;
    if (payment instanceof ServiceError) return showRefusal(payment);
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

/** Returns the function that pays. `loading` is true while the customer has to wait. */
export function useCreatePayment(
  data: ModoPaymentData,
  accessToken: string,
  navigation: ModoNavigation<'ConfirmPaymentScreen'>,
) {
  const { loading, waitFor } = useLoading();
  // Created with the screen: it first loads the earlier payments, to tell this one apart from them.
  const [order] = useState(() => paymentOrder(data, accessToken, navigation));
  return {
    loading,
    isWanted: () => waitFor(order.isWanted()),
    createPayment: (request: ModoPaymentRequest) => void waitFor(order(request)),
  };
}
