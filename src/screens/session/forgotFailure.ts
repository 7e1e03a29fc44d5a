import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';

/** What the customer has forgotten. */
export type Forgotten = 'password' | 'user';

/** The failures that customers can't solve alone. */
export type ForgotNotice = 'inRevision' | 'disabled' | 'phoneNotUsable';

/** How a failure is shown: as a notice over the page, or as a message at the field. */
type ForgotFailure = { notice: ForgotNotice } | { message: string };

const later = (): ForgotFailure => ({ message: getText('login.errors.generic') });

/** Explains why the bank doesn't know the customer, or doesn't let them go on. */
export function identityFailure(error: unknown, forgotten: Forgotten): ForgotFailure {
  const { status, error: server } = ServiceError.from(error);
  if (status === 404) {
    const key =
      forgotten === 'user' ? 'login.errors.wrongDNI' : 'forgotPassword.requestCode.INVALID_CREDENTIALS';
    return { message: getText(key) };
  }
  if (status !== 409) return later();
  if (server.message === 'User is in REVISION') return { notice: 'inRevision' };
  if (server.message === 'User is MANUAL_DISABLED') return { notice: 'disabled' };
  return forgotten === 'password' && server.message.startsWith('name')
    ? { message: getText('forgotPassword.requestCode.INVALID_CREDENTIALS') }
    : later();
}

/** Explains why no code could be sent. */
export function smsFailure(error: unknown): ForgotFailure {
  const { status, error: server } = ServiceError.from(error);
  return status === 409 && /landline|invalid/.test(server.message) ? { notice: 'phoneNotUsable' } : later();
}
