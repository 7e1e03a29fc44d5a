import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showGenericError } from '@/store/showGenericError';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** Says why the bank has taken neither a loan nor a payment. `showOther` is for what has nothing to do with the codes. */
export const showRefusal = (error: unknown, showOther: () => void = showGenericError): void =>
  ServiceError.from(error).code === WRONG_CODE
    ? showMessageInfo(getText('errorText'), getText('tokenError'))
    : showOther();
