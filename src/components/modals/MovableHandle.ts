import type { Ref } from 'react';
import type { ViewProps } from 'react-native';

/** How far below its own place a view is drawn; `height` is as far as it is high. */
export type Place = { y: number | 'height'; opacity: number };

export type Curve = 'enter' | 'leave';

/** Moves a view without React drawing anything again. */
export type MovableHandle = {
  place(at: Place): void;
  /** Goes there from wherever it is, also from the middle of another way. */
  travel(to: Place, duration: number, curve: Curve): void;
};

export type MovableProps = ViewProps & { handle: Ref<MovableHandle>; start?: Place };

export const HOME: Place = { y: 0, opacity: 1 };
