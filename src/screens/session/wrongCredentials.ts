import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

/** The sheet for a user name and a password that don't belong together, or that are missing. */
export const wrongCredentials = () => ({
  title: getText('login.errors.wrongUsernameOrPassword.title'),
  subtitle: getText('login.errors.wrongUsernameOrPassword.subtitle'),
  onPressButton: noop,
});
