import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/**
 * Returns a safe `goBack` for a page that closes after waiting for something. It does nothing if the customer has left
 * that page meanwhile: the original `goBack` would then close the page that is in front.
 */
export const backFrom =
  ({ isFocused, goBack }: Pick<NavigationProp<ParamListBase>, 'isFocused' | 'goBack'>) =>
  (): void => {
    if (isFocused()) goBack();
  };
