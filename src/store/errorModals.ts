import type { PictureName } from '@/theme/drawings/DrawingName';

/** The global error sheet. Absent fields have default values. */
export type ErrorModalState = {
  show: boolean;
  title?: string | undefined;
  subtitle?: string | undefined;
  didi?: PictureName | undefined;
  hasDidi?: boolean | undefined;
  buttonText?: string | undefined;
  /** Called when the sheet is closed, by whatever means. */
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
