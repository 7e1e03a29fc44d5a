import { UserErrorCode } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showGenericError } from '@/store/showGenericError';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** Tells why the bank didn't accept a phone number: a customer has it already, or the call failed. */
export function showPhoneError(error: unknown): void {
  if (ServiceError.from(error).error.message === UserErrorCode.ONBOARDED_PHONE) {
    showMessageInfo(getText('OB.registeredPhone'), getText('errorText'));
  } else {
    showGenericError();
  }
}
