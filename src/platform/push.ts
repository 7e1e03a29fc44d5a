import * as Notifications from 'expo-notifications';
import { AppState, Platform } from 'react-native';

export type Channel = { id: string; name: string; description: string; importance: number; badge: boolean };

/** Returns the phone's token for push messages; an empty text if it has none. */
export const getToken = (): Promise<string> =>
  Notifications.getDevicePushTokenAsync().then(
    ({ data }) => String(data ?? ''),
    () => '',
  );

export function onTokenRefresh(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
  return () => subscription.remove();
}

/** Asks the customer to allow push messages on iOS. Android does so in `createChannel`. */
export async function requestPermission(): Promise<void> {
  if (Platform.OS === 'ios') await Notifications.requestPermissionsAsync();
}

/** Converts Android's importance, from 1 to 5, to the library's scale, which has two more steps below. */
const importanceOf = (importance: number): Notifications.AndroidImportance => importance + 2;

/** Creates a channel for push messages: Android shows none without one. Newer versions ask the customer here. */
export async function createChannel({ id, name, description, importance, badge }: Channel): Promise<void> {
  if (Platform.OS !== 'android') return;
  try {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      description,
      importance: importanceOf(importance),
      showBadge: badge,
    });
    await Notifications.requestPermissionsAsync();
  } catch {
    // The app works without push messages.
  }
}

/** Sets the handler for push messages that arrive while the app is in the background. */
export function setBackgroundHandler(handler: (message: unknown) => void = () => undefined): void {
  Notifications.addNotificationReceivedListener(({ request }) => {
    if (AppState.currentState !== 'active') handler(request.content.data);
  });
}

/** Returns the link of the push message that the customer pressed last, if it carried one, and forgets it. */
export function takePressedLink(): string | undefined {
  try {
    const link = Notifications.getLastNotificationResponse()?.notification.request.content.data?.link;
    Notifications.clearLastNotificationResponse(); // or it would open again when Android restarts the activity
    return typeof link === 'string' ? link : undefined;
  } catch {
    return undefined;
  }
}

/** Called with the link of each push message that the customer presses while the app runs. */
export function onPressedLink(listener: (link: string) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(() => {
    const link = takePressedLink();
    if (link) listener(link);
  });
  return () => subscription.remove();
}
