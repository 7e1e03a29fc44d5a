import { UserErrorCode } from '@/constants/serverCodes';
import { getText, type TextKey } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showGenericError } from '@/store/showGenericError';
import { ask } from '@/utils/ask';

type Reasons = Readonly<Record<string, TextKey>>;

const REASONS: Reasons = {
  [UserErrorCode.MAILALREADYONBOARDED]: 'OB.mailAlreadyOnboarded',
  [UserErrorCode.MAILTRYAGAIN]: 'OB.msgUserRegister',
  [UserErrorCode.MAILINPROCESS]: 'OB.mailInProcess',
};

/**
 * Tells why the bank refuses an opening. An applicant who is a customer already is led to the login. `ownReasons` are the
 * texts for codes that mean something else in other steps.
 */
export async function showStartError(
  error: unknown,
  goToLogin: () => void,
  ownReasons: Reasons = {},
): Promise<void> {
  const code = ServiceError.from(error).error.message;
  const reason = { ...REASONS, ...ownReasons }[code];
  if (!reason) return showGenericError();
  const isRead = await ask({ title: getText(reason), withoutNo: true });
  if (isRead && code === UserErrorCode.MAILALREADYONBOARDED) goToLogin();
}
