import { BackHandler } from 'react-native';

/**
 * Calls `listener` instead of going back, when the phone's Back is pressed, or in a browser its Back or Escape. Ends
 * with the returned function. Only the latest listener is called, and an open modal comes first. A page calls it in a
 * `useFocusEffect`: otherwise it would also take the Back of the pages that cover it.
 */
export function onBack(listener: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}

/** Sets the default for Back when there is no listener. Does nothing on phones: there the navigation handles Back. */
export function setStepBack(_step: () => boolean): void {}
