import type { EnumErrorCode } from '@/constants/EnumWallet';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { ServiceError } from '@/services/http/ServiceError';
import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import { isPaymentVoid } from '@/services/isPaymentVoid';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';
import type { ErrorModalModoState } from '@/store/errorModals';

import { openWallet } from '../openWallet';

type Ways = { chooseMethod: () => void; enterCode: () => void };

const OF_THE_CARD: readonly string[] = [
  'DISABLED_CARD',
  'EXPIRED_CARD',
  'NOT_CURRENT_CARD',
  'DENIED_RETAIN_CARD',
  'DENIED',
  'INSUFFICIENT_FUNDS',
] satisfies EnumErrorCode[];

const show = (sheet: Partial<ErrorModalModoState>) =>
  AppActions.showErrorModo({
    errorModalModo: {
      show: true,
      isPayment: true,
      errorCode: 'GENERIC_ERROR_PAYMENT',
      onPressFirstButton: goHome,
      ...sheet,
    },
  });

/** Says that the outcome is unknown: an error message or a way to retry would invite a second payment. */
const showUnknown = () =>
  show({
    title: getText('modo.errors.paymentUnknown'),
    subtitle: getText('modo.errors.paymentUnknownDetail'),
  });

const showUnderWay = () =>
  show({
    title: getText('modo.errors.paymentUnderWay'),
    subtitle: getText('modo.errors.paymentUnderWayDetail'),
  });

/** Returns the error code, or `undefined` when the bank doesn't say how the payment ended. */
const reasonOf = (payment: ModoPaymentResult): string | undefined =>
  payment.operation_error || (isPaymentVoid(payment) ? 'GENERIC_ERROR_PAYMENT' : undefined);

/** Explains why a payment wasn't approved, and offers the next step that fits the reason. */
export function showPaymentError(payment: ModoPaymentResult | undefined, ways: Ways): void {
  const errorCode = payment && reasonOf(payment);
  if (payment && isPaymentUnderWay(payment)) showUnderWay();
  else if (!errorCode) showUnknown();
  else if (errorCode === 'SECURITY_CODE_ERROR') show({ errorCode, onPressSecondButton: ways.enterCode });
  else
    show({
      errorCode,
      onPressSecondButton: OF_THE_CARD.includes(errorCode) ? ways.chooseMethod : openWallet,
    });
}

/** Explains why the wallet hasn't accepted a payment at all. */
export function showRefusal(error: unknown): void {
  const { internal_code: errorCode = 'GENERIC_ERROR_PAYMENT' } = ServiceError.from(error).data;
  show({ errorCode: String(errorCode), onPressSecondButton: openWallet });
}
