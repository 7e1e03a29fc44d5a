import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showErrorSheet } from '@/store/showErrorSheet';

/** The bank says itself what is wrong with a card that can't be processed. What never reached it is no fault of the card. */
export function showSubeError(failure: unknown): void {
  const { status, error, isUnclear } = ServiceError.from(failure);
  const refusal = status === 422 ? error.message : getText('sube.errorCharge');
  const subtitle = isUnclear ? undefined : refusal;
  showErrorSheet({ subtitle });
}
