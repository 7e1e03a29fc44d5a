import { BackHandler } from 'react-native';

/**
 * Takes the phone's Back, until the returned function is called: the screen stays as it is. Of several listeners the
 * latest gets it. In a browser the same holds for the browser's Back and for Escape. An open modal comes first.
 */
export function onBack(listener: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}

/** Names the step back that is made when no listener wants to. On phones the navigation hears Back by itself. */
export function setStepBack(_step: () => boolean): void {}
