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
  /** A picture's name. */
  image?: PictureName;
  subtitle?: string;
  legend?: ReactNode;
  /** Replaces title, picture, subtitle and legend. */
  children?: ReactNode;
  theme?: DoneTheme;
  /** Empty hides the button. */
  buttonText?: string;
  onRedirect?: () => void;
  /** Where the button leads: a route, or the routes of a fresh history. */
  redirectScreen?: string | readonly DoneRoute[];
  redirectAction?: () => void;
  onPressAction?: (screen: unknown) => void;
  actionButtonTitle?: string;
  loading?: boolean;
};
