import { UserErrorCode } from '@/constants/serverCodes';
import { getText, type TextKey } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { showGenericError } from '@/store/showGenericError';
import { ask } from '@/utils/ask';

const REASONS: Readonly<Record<string, TextKey>> = {
  [UserErrorCode.MAILALREADYONBOARDED]: 'OB.mailAlreadyOnboarded',
  [UserErrorCode.MAILTRYAGAIN]: 'OB.msgUserRegister',
  [UserErrorCode.MAILINPROCESS]: 'OB.mailInProcess',
  CONFLICT: 'OB.errors.invalidMail',
};

/** Tells why the bank refuses an opening. An applicant who is a customer already is led to the login. */
export async function showStartError(error: unknown, goToLogin: () => void): Promise<void> {
  const code = ServiceError.from(error).error.message;
  const reason = REASONS[code];
  if (!reason) return showGenericError();
  const isRead = await ask({ title: getText(reason), withoutNo: true });
  if (isRead && code === UserErrorCode.MAILALREADYONBOARDED) goToLogin();
}
