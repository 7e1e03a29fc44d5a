import type { NavigationProp, ParamListBase } from '@react-navigation/native';

export type CustomDoneScreenParams = {
  title?: string;
  subtitle?: string;
  /** Not done yet: a clock stands in place of the tick. */
  isPending?: boolean;
  buttonText?: string;
  /** With `onPressAction`, a second button above the first. */
  actionButtonTitle?: string;
  onPressAction?: () => void;
  /** Runs once when the screen first shows; callers reload the accounts here. */
  onInit?: () => unknown;
  screenToNavigateOnClose?: string;
  preventNavigateAndExecute?: (navigation: NavigationProp<ParamListBase>) => void;
  /** Makes the home invite to the penalty game. */
  showPenalties?: boolean;
};
