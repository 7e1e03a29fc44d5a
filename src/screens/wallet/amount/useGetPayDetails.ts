import type { EnumErrorCode } from '@/constants/EnumWallet';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import type { ModoQrDetails } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

import type { ModoNavigation } from '../ModoStackParams';
import { goHome, openWallet } from '../openWallet';
import { useWalletUser } from '../useWalletUser';
import { findPayDetails } from './findPayDetails';

/** Why nothing can be paid with a code, if nothing can. */
function deadEndOf({ status, supported_payment_methods: methods }: ModoQrDetails): EnumErrorCode | undefined {
  if (status === 'PENDING') return 'QR_PENDING';
  if (status === 'TIMEOUT') return 'QR_TIMEOUT';
  if (status === 'UNSUPPORTED') return 'QR_UNSUPPORTED';
  return methods?.length ? undefined : 'WITHOUT_PAYMENT_METHOD';
}

/** Over the home, and with a way back to the scanner. */
function tellDeadEnd(errorCode: string) {
  goHome();
  AppActions.showErrorModo({
    errorModalModo: { show: true, errorCode, onPressSecondButton: openWallet },
  });
}

/** Asks the wallet what a code is. Only one whose amount the customer chooses stays here. */
export function useGetPayDetails(qr: string, navigation: ModoNavigation<'EnterAmountToPayScreen'>) {
  const { accessToken = '' } = useWalletUser();
  const isWanted = () => navigation.isFocused();

  function choosePayment(paymentDetails: ModoQrDetails) {
    Analytics.track(Events.MODO.INTENCION_PAGO_QR);
    const payment = { paymentDetails, qr, retryPayment: false };
    // Nobody goes back to a page that only asked what the code is.
    if (paymentDetails.status === 'CLOSED') navigation.replace('MakePaymentScreen', payment);
    else navigation.navigate('MakePaymentScreen', payment);
  }
  const { answer } = useAnswer({
    about: qr,
    async ask() {
      const details = await findPayDetails({ qr, accessToken, isWanted });
      const deadEnd = deadEndOf(details);
      if (!isWanted()) return undefined;
      if (deadEnd) tellDeadEnd(deadEnd);
      else if (details.status === 'CLOSED') choosePayment(details);
      return details;
    },
    onFailure: (error) =>
      tellDeadEnd(String(ServiceError.from(error).data.internal_code ?? 'GENERIC_ERROR_QR')),
  });
  return { paymentDetails: answer?.status === 'OPEN' ? answer : undefined, choosePayment };
}
