import type { ColorName } from '@/theme/Colors';

export type Shape = {
  d: string;
  /** Without one, the shape takes the tint. */
  color?: ColorName;
  opacity?: number;
};

/** A small drawing in one tint. */
export type Pictogram = {
  /** The view box, where it isn't 256 × 256. */
  box?: string;
  shapes: readonly Shape[];
  /** The drawing's own tint. */
  color?: ColorName;
  /** The solid form, for callers that fill the drawing. */
  filled?: string;
};

export type PictogramTable = {
  /** What `Zivu` draws. */
  names: Readonly<Record<string, Pictogram>>;
  /** What `AppPicture` draws. */
  pictures: Readonly<Record<string, Pictogram>>;
};
