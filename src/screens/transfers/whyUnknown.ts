import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { isCBU } from '@/utils/isCBU';

import { getContactErrorMessage } from './getContactErrorMessage';

/** The line beside a typed destination that says why nobody knows whose it is. */
export function whyUnknown(error: unknown, text: string): string {
  const told = getContactErrorMessage(ServiceError.from(error).code, text);
  if (told) return told;
  const isFailure = error instanceof ServiceError && error.isUnclear;
  return isFailure
    ? getText('retryAgain')
    : getText('contact.msgInvalid', { value: isCBU(text) ? 'CBU' : 'Alias' });
}
