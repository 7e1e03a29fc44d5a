import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showTokenError } from '@/store/showTokenError';

/** Shows why the payment network refused an order, or a general message for an unknown reason. */
export function showPaymentError(error: unknown): void {
  const { code } = ServiceError.from(error);
  if (code === WRONG_CODE) showTokenError();
  else showErrorSheet({ subtitle: getText(`payments.pmc.errors.${code}`) });
}
