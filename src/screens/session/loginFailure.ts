import type { AnalyticsEvent } from '@/constants/eventRows';
import { EnumLoginServiceErrorCodes, EnumLoginServiceErrorMessages } from '@/constants/loginErrors';
import { loginEvents } from '@/constants/loginEvents';
import { getText } from '@/i18n/getText';
import { exitApp } from '@/platform/exitApp';
import { ServiceError } from '@/services/http/ServiceError';
import type { ErrorModalState } from '@/store/errorModals';

import type { LoginNotice } from './LoginNotice';
import { wrongCredentials } from './wrongCredentials';

type LoginFailure = {
  /** One of the login's own notices, or the content of the app's error sheet. */
  shown: LoginNotice | Omit<ErrorModalState, 'show'>;
  event?: AnalyticsEvent;
  /** The bank requires a new password, because the current one has an outdated hash. */
  needsNewPassword?: true;
};

/** Explains a failed login. The server's message comes first, because it says more than the status. */
export function loginFailure(error: unknown, recoverPassword: () => void): LoginFailure {
  const { status, code, error: server } = ServiceError.from(error);
  switch (server.message) {
    case EnumLoginServiceErrorMessages.EXPIRED_PASSWORD:
      return {
        shown: {
          didi: 'warning',
          title: getText('login.errors.passwordDeprecated.title'),
          subtitle: getText('login.errors.passwordDeprecated.subtitle'),
          buttonText: getText('login.errors.passwordDeprecated.buttonText'),
          onPressButton: recoverPassword,
        },
        needsNewPassword: true,
      };
    case EnumLoginServiceErrorMessages.NETWORK_REQUEST_FAILED:
      return { shown: { subtitle: getText('requestCode.0') }, event: loginEvents.LOGIN_FAIL_INTERNET };
    case EnumLoginServiceErrorMessages.LOGIN_ATTEMPTS_FAILED:
      return { shown: 'blockedAccount', event: loginEvents.LOGIN_FAIL_INTENTOS };
    case EnumLoginServiceErrorMessages.OB_IN_REVISION:
      return {
        shown: {
          title: getText('login.errors.obInRevision.title'),
          subtitle: getText('login.errors.obInRevision.subtitle'),
        },
        event: loginEvents.LOGIN_FAIL_REVISON,
      };
  }
  if (status === 401) return { shown: wrongCredentials(), event: loginEvents.LOGIN_FAIL_INCORRECTO };
  if (status === 409 || code === EnumLoginServiceErrorCodes.CREDENTIALS_BLOCKED) {
    return { shown: 'disabledAccount', event: loginEvents.LOGIN_FAIL_VARIOS_MOTIVOS };
  }
  if (status === 1015) {
    return {
      shown: {
        title: getText('errorManyTries.title'),
        subtitle: getText('errorManyTries.subtitle'),
        onPressButton: exitApp,
      },
    };
  }
  return {
    shown: { title: getText('errorLoggingIn.title'), subtitle: getText('errorLoggingIn.subtitle') },
    event: loginEvents.LOGIN_FAIL_OTROS,
  };
}
