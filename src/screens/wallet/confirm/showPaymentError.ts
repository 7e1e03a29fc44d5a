import type { EnumErrorCode, EnumStatusPayment } from '@/constants/EnumWallet';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';

import { goHome, openWallet } from '../openWallet';
import { isUnderWay } from './followPayment';

type Ways = { chooseMethod: () => void; enterCode: () => void };

const OF_THE_CARD: readonly string[] = [
  'DISABLED_CARD',
  'EXPIRED_CARD',
  'NOT_CURRENT_CARD',
  'DENIED_RETAIN_CARD',
  'DENIED',
  'INSUFFICIENT_FUNDS',
] satisfies EnumErrorCode[];

/** The ends that cost nothing, also when the bank names no reason. */
const CALLED_OFF: readonly EnumStatusPayment[] = ['REJECTED', 'ANNULED', 'REFUNDED'];

/** Without `errorCode` nobody knows how the payment ended: to promise that it cost nothing would invite a second one. */
function show(errorCode: string | undefined, onPressSecondButton: () => void) {
  AppActions.showErrorModo({
    errorModalModo: {
      show: true,
      isPayment: true,
      errorCode: errorCode ?? 'GENERIC_ERROR_PAYMENT',
      subtitle: errorCode ? undefined : getText('modo.errors.paymentUnknown'),
      onPressFirstButton: goHome,
      onPressSecondButton,
    },
  });
}

/** Nothing while the bank hasn't said how it ended. */
function reasonOf(payment: ModoPaymentResult): string | undefined {
  if (isUnderWay(payment)) return undefined;
  return (
    payment.operation_error ?? (CALLED_OFF.includes(payment.status) ? 'GENERIC_ERROR_PAYMENT' : undefined)
  );
}

/** For a payment that was not approved: what helps depends on the reason. */
export function showPaymentError(payment: ModoPaymentResult | undefined, ways: Ways): void {
  const reason = payment && reasonOf(payment);
  if (reason === 'SECURITY_CODE_ERROR') show(reason, ways.enterCode);
  else show(reason, reason && OF_THE_CARD.includes(reason) ? ways.chooseMethod : openWallet);
}

/** For a call that failed. */
export function showCallError(error: unknown): void {
  const { internal_code } = ServiceError.from(error).data;
  show(internal_code ? String(internal_code) : undefined, openWallet);
}
