import { EnumMessagesErrors } from '@/constants/EnumCrypto';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';

import { refusalOf } from './refusalOf';

/** Reports a failed call about crypto. If the whole service is down, leads home instead of calling `onError`. */
export function tellServiceFailure(
  error: unknown,
  onError: (error: unknown) => void = showGenericError,
): void {
  if (refusalOf(error) === EnumMessagesErrors.CRYPTO_SERVICE_UNAVAILABLE_ERROR)
    showErrorSheet({
      title: getText('crypto.errors.CRYPTO_SERVICE_UNAVAILABLE_ERROR.title'),
      subtitle: getText('crypto.errors.CRYPTO_SERVICE_UNAVAILABLE_ERROR.subtitle'),
      buttonText: getText('ok'),
      onPressButton: goHome,
    });
  else onError(error);
}
