import type { PictureName } from '@/theme/drawings/DrawingName';

/** The global error sheet. What is absent takes the sheet's defaults. */
export type ErrorModalState = {
  show: boolean;
  title?: string | undefined;
  subtitle?: string | undefined;
  didi?: PictureName | undefined;
  hasDidi?: boolean | undefined;
  buttonText?: string | undefined;
  /** Runs however the sheet is closed. */
  onPressButton?: (() => void) | undefined;
  linkText?: { text: string; onPress: () => void } | undefined;
  showGreyHeader?: boolean | undefined;
};

/** The wallet's own error sheet. */
export type ErrorModalModoState = {
  show: boolean;
  title?: string | undefined;
  subtitle?: string | undefined;
  errorCode?: string | undefined;
  onPressFirstButton?: (() => void) | undefined;
  onPressSecondButton?: (() => void) | undefined;
  hasDidi?: boolean | undefined;
  isPayment?: boolean | undefined;
};
