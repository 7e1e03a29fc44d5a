import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { isCBU } from '@/utils/isCBU';

import { getContactErrorMessage } from './getContactErrorMessage';

/** Returns the error message for a typed destination that could not be identified. */
export function whyUnknown(error: unknown, text: string): string {
  const { code, status, isUnclear } = ServiceError.from(error);
  const told = getContactErrorMessage(code, text);
  if (told) return told;
  const isOtherReason = code !== '' && status !== 404; // such as a limit on how often one may ask
  return error instanceof ServiceError && (isUnclear || isOtherReason)
    ? getText('retryAgain')
    : getText('contact.msgInvalid', { value: isCBU(text) ? 'CBU' : 'Alias' });
}
