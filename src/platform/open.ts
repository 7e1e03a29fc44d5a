import { getApplicationIconAsync, openApplication, startActivityAsync } from 'expo-intent-launcher';
import { ActionSheetIOS, Linking, Platform } from 'react-native';

/** Hands an address to the system: a page, "tel:", "mailto:". What can't be opened is left alone. */
export const openUrl = (url: string): Promise<void> => Linking.openURL(url).catch(() => undefined);

/** Whether the system wants the app to lead customers there, as iOS does. */
export const offersSettings = Platform.OS === 'ios';

/** The app's own page in the system's settings. Tells whether there is one. */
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
    flags: 0x10000000, // as a task of its own, or its end would be waited for
  });

/** Lets the customer pick a mail app and opens it. The texts are for iOS: Android has its own. */
export async function openMailChooser(texts: MailChooserTexts): Promise<void> {
  await (Platform.OS === 'android' ? chooseOnAndroid() : chooseOnIos(texts)).catch(() => undefined);
}

/** Whether an app is on the phone, by its package. Only Android tells, if scripts/nameOtherApps.js names it. */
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
    // It isn't installed.
  }
}
