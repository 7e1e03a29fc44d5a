import type { PictogramName } from '@/theme/drawings/DrawingName';

/** A round button of an account page, or a row of its menu. */
export type ActionItem = {
  didi: PictogramName;
  name: string;
  onPressItem: () => void;
  testID?: string;
  /** A small badge above a round button. */
  greenLabel?: string;
  /** Whether a round button has a frame. */
  didiHighlight?: boolean;
};
