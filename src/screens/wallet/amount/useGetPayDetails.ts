import type { EnumErrorCode, StatusQr } from '@/constants/EnumWallet';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import type { ModoQrDetails } from '@/services/ModoService.types';
import { lastOrder } from '@/services/sentOrders';
import { TooltipService } from '@/services/TooltipService';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

import { isLastPaidCode } from '../lastPaidCode';
import type { ModoNavigation } from '../ModoStackParams';
import { openWallet } from '../openWallet';
import { useWalletUser } from '../useWalletUser';
import { findPayDetails } from './findPayDetails';

const DEAD_ENDS: Partial<Record<StatusQr, EnumErrorCode>> = {
  PENDING: 'QR_PENDING',
  TIMEOUT: 'QR_TIMEOUT',
  UNSUPPORTED: 'QR_UNSUPPORTED',
};

/** Nothing that this version has words for. */
const UNKNOWN = 'UNKNOWN';

function whyUnpayable({ status, supported_payment_methods: methods }: ModoQrDetails): string | undefined {
  if (status !== 'CLOSED' && status !== 'OPEN') return DEAD_ENDS[status] ?? UNKNOWN;
  return methods?.length ? undefined : 'WITHOUT_PAYMENT_METHOD';
}

/** Over the home, and with a way back to the scanner. */
function tellDeadEnd(errorCode: string) {
  goHome();
  AppActions.showErrorModo({
    errorModalModo: { show: true, errorCode, onPressSecondButton: openWallet },
  });
}

/** The customer's own payment of a moment ago may have used the code: who then asked the shop for another would pay twice. */
async function tellUsed(qr: string) {
  const last = (await isLastPaidCode(qr)) ? await lastOrder('wallet') : undefined;
  if (!last) return tellDeadEnd('QR_ALREADY_PROCESSED');
  goHome();
  showMessageInfo(getText(`lostAnswer.${last.state}`), getText('modo.errors.qrUsed'));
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
      TooltipService.need(({ modo }) => modo?.maxLimitPayment).catch(noop); // for the amount
      const details = await findPayDetails({ qr, accessToken, isWanted });
      const internal_code = whyUnpayable(details);
      if (internal_code) throw new ServiceError(undefined, '', '', { internal_code });
      return details;
    },
    onFirst(details) {
      if (details.status === 'CLOSED') choosePayment(details);
    },
    onFailure(error) {
      const { internal_code = 'GENERIC_ERROR_QR' } = ServiceError.from(error).data;
      if (internal_code === 'QR_ALREADY_PROCESSED') void tellUsed(qr);
      else if (internal_code === UNKNOWN) goHome();
      else tellDeadEnd(String(internal_code));
    },
  });
  return { paymentDetails: answer?.status === 'OPEN' ? answer : undefined, choosePayment };
}
