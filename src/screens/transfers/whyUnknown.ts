import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { isCBU } from '@/utils/isCBU';

import { getContactErrorMessage } from './getContactErrorMessage';

/** Returns the error message for a typed destination that could not be identified. */
export function whyUnknown(error: unknown, text: string): string {
  const told = getContactErrorMessage(ServiceError.from(error).code, text);
  if (told) return told;
  const isFailure = error instanceof ServiceError && error.isUnclear;
  return isFailure
    ? getText('retryAgain')
    : getText('contact.msgInvalid', { value: isCBU(text) ? 'CBU' : 'Alias' });
}
