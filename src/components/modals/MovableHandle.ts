import type { Ref } from 'react';
import type { ViewProps } from 'react-native';

/** How far below its own place a view is shown, in points. `height` stands for the view's height. */
export type Place = { y: number | 'height'; opacity: number };

export type Curve = 'enter' | 'leave';

/** Moves a view without rendering it again. */
export type MovableHandle = {
  place(at: Place): void;
  /** Animates the view from wherever it is, even during another animation. */
  travel(to: Place, duration: number, curve: Curve): void;
};

export type MovableProps = ViewProps & { handle: Ref<MovableHandle>; start?: Place };

export const HOME: Place = { y: 0, opacity: 1 };
