import type { ViewProps } from 'react-native';

/** A keyframe of an animation. `x` and `y` are the offset from the view's own place. */
export type Moment = { x: number; y: number; scale: number; opacity: number };

export type LoopingProps = ViewProps & {
  /** The keyframes, evenly spread over `duration`. */
  moments: readonly Moment[];
  duration: number;
};
