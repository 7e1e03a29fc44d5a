import { CardSegment } from '@/constants/CardSegment';
import { Colors } from '@/theme/Colors';

/** Returns a text colour that is readable on a tier's card. */
export const getFontColor = (segment: string | undefined): string =>
  segment === CardSegment.BLACK || segment === CardSegment.STANDARD ? Colors.white : Colors.darkGray;
