import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

/** Returns the content of the error sheet for a wrong or missing user name or password. */
export const wrongCredentials = () => ({
  title: getText('login.errors.wrongUsernameOrPassword.title'),
  subtitle: getText('login.errors.wrongUsernameOrPassword.subtitle'),
  onPressButton: noop,
});
