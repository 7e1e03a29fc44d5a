import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showErrorSheet } from '@/store/showErrorSheet';

/** Shows why a load failed: in the bank's own words if it refused the card, or generally if the connection was lost. */
export function showSubeError(failure: unknown): void {
  const { status, error, isUnclear } = ServiceError.from(failure);
  const refusal = (status === 422 && error.message) || getText('sube.errorCharge');
  const subtitle = isUnclear ? undefined : refusal;
  showErrorSheet({ subtitle });
}
