import { isEnabled } from 'expo-updates';

/**
 * Calls `handler` with errors that nothing catches, such as those of presses and timers. React Native would close the
 * whole app and leave an empty page. Rejected promises aren't among these errors.
 * In builds with updates, React Native still gets those from before the first page: `expo-updates` then takes back an
 * update that can't start. In development it gets all of them, and shows them.
 */
export function onUncaughtError(handler: (error: unknown) => void, hasPage: () => boolean): void {
  if (__DEV__) return;
  const closeApp = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    if (isFatal && (hasPage() || !isEnabled)) handler(error);
    else closeApp(error, isFatal);
  });
}
