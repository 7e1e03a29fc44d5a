import { UserErrorCode } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showGenericError } from '@/store/showGenericError';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** Why a number wasn't taken: it is somebody's already, or the bank couldn't look. */
export function showPhoneError(error: unknown): void {
  if (ServiceError.from(error).error.message === UserErrorCode.ONBOARDED_PHONE) {
    showMessageInfo(getText('OB.registeredPhone'), getText('errorText'));
  } else {
    showGenericError();
  }
}
