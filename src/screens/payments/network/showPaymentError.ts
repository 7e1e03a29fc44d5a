import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showTokenError } from '@/store/showTokenError';

/** Says why the payment network refused; what has no words of its own gets those of the sheet. */
export function showPaymentError(error: unknown): void {
  const { code } = ServiceError.from(error);
  if (code === WRONG_CODE) showTokenError();
  else showErrorSheet({ subtitle: getText(`payments.pmc.errors.${code}`) });
}
