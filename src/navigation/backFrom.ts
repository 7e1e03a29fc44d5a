import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/**
 * The way back from a page that has waited for something. Who has left it meanwhile stays where they are: `goBack` itself
 * would close whatever page is in front by now.
 */
export const backFrom =
  ({ isFocused, goBack }: Pick<NavigationProp<ParamListBase>, 'isFocused' | 'goBack'>) =>
  (): void => {
    if (isFocused()) goBack();
  };
