import type { ReactNode } from 'react';

export type ScreenRoomProps = {
  /** The colour at the top edge. */
  ground: string;
  children: ReactNode;
};
