import { AppState } from 'react-native';

/** Tells when the app comes to the front and when it leaves it; in a browser, its page. */
export function onAppState(listener: (state: 'active' | 'background') => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background') listener(state);
  });
  return () => subscription.remove();
}
