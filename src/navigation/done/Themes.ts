import { Colors } from '@/theme/Colors';

import type { DoneTheme } from './DoneScreen.types';

/** The two looks of the done screen. */
export const Themes = {
  BLUE: {
    backgroundColor: Colors.darkBlue,
    title: Colors.white,
    subtitle: Colors.white,
    button: Colors.white,
    buttonText: Colors.dodgerBlue,
    whitePicture: true,
  },
  LIGHT: {
    backgroundColor: Colors.white,
    title: Colors.black,
    subtitle: Colors.warmGray,
    button: Colors.dodgerBlue,
    buttonText: Colors.white,
    whitePicture: false,
  },
} as const satisfies Record<string, DoneTheme>;
