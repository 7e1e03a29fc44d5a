import type { ReactNode } from 'react';

import type { PictureName } from '@/theme/drawings/DrawingName';

export type DoneTheme = {
  backgroundColor: string;
  title: string;
  subtitle: string;
  button: string;
  buttonText: string;
  /** Whether the picture is drawn in white. */
  whitePicture: boolean;
};

export type DoneRoute = { name: string; params?: object };

export type DoneScreenParams = {
  title?: string;
  image?: PictureName;
  subtitle?: string;
  legend?: ReactNode;
  /** Replaces title, picture, subtitle and legend. */
  children?: ReactNode;
  theme?: DoneTheme;
  /** An empty text hides the button. */
  buttonText?: string;
  onRedirect?: () => void;
  /** What the button opens: a route, or several that replace the history. */
  redirectScreen?: string | readonly DoneRoute[];
  redirectAction?: () => void;
  onPressAction?: (screen: unknown) => void;
  actionButtonTitle?: string;
  loading?: boolean;
};
