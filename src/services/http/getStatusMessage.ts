import { getText } from '@/i18n/getText';

/** What the customer reads about a failed call. Without any answer it is the text of a server that is too slow. */
export function getStatusMessage(status: number | undefined): string {
  return getText(`requestCode.${status ?? 504}`) ?? getText('requestCode.default');
}
