import { getText } from '@/i18n/getText';

/** Returns the customer's text for a failed call. Without a status: the one for a gateway timeout (504). */
export function getStatusMessage(status: number | undefined): string {
  return getText(`requestCode.${status ?? 504}`) ?? getText('requestCode.default');
}
