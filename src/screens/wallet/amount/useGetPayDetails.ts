import type { EnumErrorCode, StatusQr } from '@/constants/EnumWallet';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import type { ModoQrDetails } from '@/services/ModoService.types';
import { reloadAccounts } from '@/services/reloadAccounts';
import { lastOrder } from '@/services/sentOrders';
import { TooltipService } from '@/services/TooltipService';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';
import { whileHere } from '@/utils/whileHere';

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

/** Marks a status for which this version has no message. */
const UNKNOWN = 'UNKNOWN';

function whyUnpayable(details: ModoQrDetails): string | undefined {
  const { status, supported_payment_methods: methods, total_amount } = details;
  if (status !== 'CLOSED' && status !== 'OPEN') return DEAD_ENDS[status] ?? UNKNOWN;
  if (status === 'CLOSED' && !total_amount) return 'GENERIC_ERROR_QR'; // the customer would pay an unknown price
  return methods?.length ? undefined : 'WITHOUT_PAYMENT_METHOD';
}

/** Leaves for the home screen, and says there why the code can't be paid. A button leads back to the scanner. */
function tellDeadEnd(errorCode: string) {
  goHome();
  AppActions.showErrorModo({
    errorModalModo: { show: true, errorCode, onPressSecondButton: openWallet },
  });
}

const paymentOf = async (qr: string) => ((await isLastPaidCode(qr)) ? lastOrder('wallet') : undefined);

/** Says that the code was already used and, if by this customer, how that ended, so that they don't pay twice. */
async function tellUsed(qr: string) {
  const last = await whileHere(paymentOf(qr));
  if (!last) return tellDeadEnd('QR_ALREADY_PROCESSED');
  goHome();
  showMessageInfo(getText(`lostAnswer.${last.state}`), getText('modo.errors.qrUsed'));
}

/** Loads what a QR code asks for. Goes straight on to the payment if the shop has set the amount. */
export function useGetPayDetails(qr: string, navigation: ModoNavigation<'EnterAmountToPayScreen'>) {
  const { accessToken = '' } = useWalletUser();
  const isWanted = () => navigation.isFocused();

  function choosePayment(paymentDetails: ModoQrDetails) {
    Analytics.track(Events.MODO.INTENCION_PAGO_QR);
    const payment = { paymentDetails, qr, retryPayment: false };
    // Nothing was typed on this page, so back skips it.
    if (paymentDetails.status === 'CLOSED') navigation.replace('MakePaymentScreen', payment);
    else navigation.navigate('MakePaymentScreen', payment);
  }
  const { answer } = useAnswer({
    about: qr,
    isFixed: true, // if the shop sets the amount while the customer types one, the page would load for ever
    async ask() {
      void reloadAccounts(); // so that money which has just arrived can pay
      TooltipService.need().catch(noop); // loads the limits for the amount
      const details = await findPayDetails({ qr, accessToken, isWanted });
      const internal_code = whyUnpayable(details);
      if (internal_code) throw new ServiceError(undefined, '', '', { internal_code });
      return details;
    },
    onFirst(details) {
      if (details.status === 'CLOSED') choosePayment(details);
    },
    onFailure(error) {
      const { data, isUnclear } = ServiceError.from(error);
      // Without an answer nobody knows whether the code is good.
      const { internal_code = isUnclear ? 'GENERIC_ERROR' : 'GENERIC_ERROR_QR' } = data;
      if (internal_code === 'QR_ALREADY_PROCESSED') void tellUsed(qr);
      else if (internal_code === UNKNOWN) goHome();
      else tellDeadEnd(String(internal_code));
    },
  });
  return { paymentDetails: answer?.status === 'OPEN' ? answer : undefined, choosePayment };
}
