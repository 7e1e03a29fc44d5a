import type { Shape } from '@/theme/drawings/Pictogram';

import type { Length } from './SvgDocument.types';

export type PictogramShapesProps = {
  box?: string | undefined;
  shapes: readonly Shape[];
  tint: string;
  width: Length;
  height: Length;
  /** What a screen reader says; without it the drawing is decoration. */
  label?: string | undefined;
  testID?: string | undefined;
};
