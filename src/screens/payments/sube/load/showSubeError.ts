import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';

/** The bank says itself what is wrong with a card that can't be processed. */
export function showSubeError(failure: unknown): void {
  const { status, error } = ServiceError.from(failure);
  const subtitle = status === 422 ? error.message : getText('sube.errorCharge');
  AppActions.showError({ errorModal: { show: true, subtitle } });
}
