import { getText } from '@/i18n/getText';
import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';

/** Says why the bank refused something about a payment; what has no words of its own gets those of the sheet. */
export function showPaymentError(error: unknown): void {
  const { code } = ServiceError.from(error);
  const errorModal =
    code === LOST_ANSWER
      ? { title: getText('payments.lostAnswer.title'), subtitle: getText('payments.lostAnswer.subtitle') }
      : { subtitle: getText(`payments.pmc.errors.${code}`) };
  AppActions.showError({ errorModal: { show: true, ...errorModal } });
}
