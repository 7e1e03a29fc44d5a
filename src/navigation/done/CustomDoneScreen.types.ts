import type { NavigationProp, ParamListBase } from '@react-navigation/native';

export type CustomDoneScreenParams = {
  title?: string;
  subtitle?: string;
  /** Whether the operation isn't finished yet: the page then shows a clock instead of the tick. */
  isPending?: boolean;
  buttonText?: string;
  /** Title of a second button above the first. Needs `onPressAction`. */
  actionButtonTitle?: string;
  onPressAction?: () => void;
  /** Called once, when the screen appears. */
  onInit?: () => unknown;
  screenToNavigateOnClose?: string;
  preventNavigateAndExecute?: (navigation: NavigationProp<ParamListBase>) => void;
  /** Whether the home then invites the customer to the penalty game. */
  showPenalties?: boolean;
};
