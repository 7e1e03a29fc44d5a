import type { ColorName } from '@/theme/Colors';

export type Shape = {
  d: string;
  /** Default: the tint. */
  color?: ColorName;
  opacity?: number;
};

/** A small drawing in one tint. */
export type Pictogram = {
  /** The SVG view box. Default: 256 × 256. */
  box?: string;
  shapes: readonly Shape[];
  /** The tint when the caller gives none. */
  color?: ColorName;
  /** The path of the solid version, for callers that want the drawing filled. */
  filled?: string;
};

export type PictogramTable = {
  /** The drawings of `Zivu`. */
  names: Readonly<Record<string, Pictogram>>;
  /** The drawings of `AppPicture`. */
  pictures: Readonly<Record<string, Pictogram>>;
};
