import type { DrawingName, PictureName } from '@/theme/drawings/DrawingName';

/** A round button of an account page, or a row of its menu. */
export type ActionItem = {
  /** A name of the drawings; in a menu, a picture's unless `isDidi`. */
  didi: DrawingName | PictureName;
  name: string;
  onPressItem: () => void;
  testID?: string;
  /** A small badge above a round button. */
  greenLabel?: string;
  /** Frames a round button. */
  didiHighlight?: boolean;
  isDidi?: boolean;
};
