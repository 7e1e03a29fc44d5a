import { UserErrorCode } from '@/constants/serverCodes';
import { getText, type TextKey } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showGenericError } from '@/store/showGenericError';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';

const REASONS: Readonly<Record<string, TextKey>> = {
  [UserErrorCode.MAILALREADYONBOARDED]: 'OB.mailAlreadyOnboarded',
  [UserErrorCode.MAILTRYAGAIN]: 'OB.msgUserRegister',
  [UserErrorCode.MAILINPROCESS]: 'OB.mailInProcess',
  CONFLICT: 'OB.errors.invalidMail',
};

/** Why the bank starts no opening for an address. Whoever banks here already is led to the login. */
export function showStartError(error: unknown, goToLogin: () => void): void {
  const code = ServiceError.from(error).error.message;
  const reason = REASONS[code];
  const onPress = code === UserErrorCode.MAILALREADYONBOARDED ? goToLogin : noop;
  if (reason) showMessageInfo('', getText(reason), noop, onPress, true);
  else showGenericError();
}
