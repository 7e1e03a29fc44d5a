import type { ReactNode } from 'react';

export type ScreenRoomProps = {
  /** The colour at the top of the screen, on which the status bar's text must be readable. */
  ground: string;
  /** Whether the screen has no header, and leaves room for the status bar itself. */
  isBelowStatusBar: boolean;
  children: ReactNode;
};
