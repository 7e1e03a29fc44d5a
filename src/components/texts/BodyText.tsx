import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';

/** What one reads: explanations, and the words of a row. */
export const BodyText = (props: TextViewProps) => (
  <TextView size={FontSizes.fontSubTitle} color={Colors.mineShaft} {...props} />
);
