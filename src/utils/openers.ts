// Hand something to the phone's other apps: openPhone, openEmail, openWhatsApp, openInStore, launchMailApp. For any
// other address, and to ask for an app or start one, see openUrl, checkAppInstalled and launcherApp in platform/open.
import { APP_STORE_ID } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { packageName, platformName } from '@/platform/device';
import { openMailChooser, openStore, openUrl } from '@/platform/open';

/** Dials a number, which may be written with blanks. */
export const openPhone = (number: string): Promise<void> => openUrl(`tel:${number.replaceAll(' ', '')}`);

/** Doesn't encode `subject` and `body`: callers encode what came from outside. */
export const openEmail = (address: string, subject: string, body: string): Promise<void> =>
  openUrl(`mailto:${address}?subject=${subject}&body=${body}`);

export const openWhatsApp = (phone: string, text: string): Promise<void> =>
  openUrl(
    `https://api.whatsapp.com/send?phone=${encodeURIComponent(phone)}&text=${encodeURIComponent(`${text}!`)}`,
  );

/** Opens the page of an app in the phone's store; without arguments, our own. In a browser, updates our own. */
export const openInStore = (
  appName = 'Lumo',
  appId = APP_STORE_ID,
  country = 'us',
  appPackage = packageName,
): Promise<void> =>
  openStore(
    platformName === 'ios'
      ? `https://apps.apple.com/${country}/app/${encodeURIComponent(appName)}/id${appId}`
      : `https://play.google.com/store/apps/details?id=${appPackage}`,
  );

/** Lets the customer choose where to read their mail. */
export const launchMailApp = (): Promise<void> =>
  openMailChooser({
    title: getText('launchMailApp.title'),
    message: getText('launchMailApp.message'),
    cancel: getText('cancel'),
  });
