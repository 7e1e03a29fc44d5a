import type { ViewProps } from 'react-native';

/** Where a view is drawn at one moment of its round, seen from its own place. */
export type Moment = { x: number; y: number; scale: number; opacity: number };

export type LoopingProps = ViewProps & {
  /** Evenly spread over the round. */
  moments: readonly Moment[];
  duration: number;
};
