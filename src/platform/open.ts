import { getApplicationIconAsync, openApplication, startActivityAsync } from 'expo-intent-launcher';
import { ActionSheetIOS, Linking, Platform } from 'react-native';

/** Opens a URL outside the app: a page, "tel:", "mailto:". Does nothing if no app can open it. */
export const openUrl = (url: string): Promise<void> => Linking.openURL(url).catch(() => undefined);

/** Opens the page of an app in the phone's store. */
export const openStore = openUrl;

/** Whether there are settings that the app can open. */
export const hasSettings: boolean = true;

/** Whether the app should offer the system's settings after a refused permission, as is usual on iOS. */
export const offersSettings = Platform.OS === 'ios';

/** Opens the app's page in the system's settings. Resolves to whether that worked. */
export const openSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );

const IOS_MAIL_APPS = [
  { name: 'Mail', url: 'message://' },
  { name: 'Gmail', url: 'googlegmail://' },
  { name: 'Outlook', url: 'ms-outlook://' },
  { name: 'Yahoo Mail', url: 'ymail://' },
];

export type MailChooserTexts = { title: string; message: string; cancel: string };

async function chooseOnIos({ title, message, cancel }: MailChooserTexts): Promise<void> {
  const found = await Promise.all(IOS_MAIL_APPS.map(({ url }) => Linking.canOpenURL(url)));
  const apps = IOS_MAIL_APPS.filter((_, index) => found[index]);
  const options = [...apps.map(({ name }) => name), cancel];
  ActionSheetIOS.showActionSheetWithOptions(
    { title, message, options, cancelButtonIndex: apps.length },
    (index) => {
      const app = apps[index];
      if (app) void openUrl(app.url);
    },
  );
}

const chooseOnAndroid = () =>
  startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: 0x10000000, // FLAG_ACTIVITY_NEW_TASK: otherwise the call would wait until that app is closed
  });

/**
 * Lets the customer choose a mail app and opens it. Only iOS needs the texts. Android may refuse a second choice, or know
 * no app with an inbox: then it opens the one that writes mails.
 */
export async function openMailChooser(texts: MailChooserTexts): Promise<void> {
  await (Platform.OS === 'android' ? chooseOnAndroid() : chooseOnIos(texts)).catch(() => openUrl('mailto:'));
}

/** Whether an app is installed, by its package. Only works on Android, for apps named in plugins/nameOtherApps.js. */
export const checkAppInstalled = (packageName: string): Promise<boolean> =>
  getApplicationIconAsync(packageName).then(
    () => true,
    () => false,
  );

/** Starts another app, by its package. Android only. */
export function launcherApp(packageName: string): void {
  try {
    openApplication(packageName);
  } catch {
    // The app isn't installed.
  }
}
