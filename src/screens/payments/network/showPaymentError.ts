import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';

/** Says why the payment network refused; what has no words of its own gets those of the sheet. */
export function showPaymentError(error: unknown): void {
  const subtitle = getText(`payments.pmc.errors.${ServiceError.from(error).code}`);
  AppActions.showError({ errorModal: { show: true, subtitle } });
}
