import { AppState } from 'react-native';

/** Calls `listener` when the app comes to the foreground or leaves it; in a browser, the page. */
export function onAppState(listener: (state: 'active' | 'background') => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background') listener(state);
  });
  return () => subscription.remove();
}

export const isInBackground = (): boolean => AppState.currentState === 'background';

/** Resolves once the app is in the foreground. */
export async function untilForeground(): Promise<void> {
  if (!isInBackground()) return;
  await new Promise<void>((resolve) => {
    const stop = onAppState((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}
