import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';

/** The standard text: explanations, and the text of rows. */
export const BodyText = (props: TextViewProps) => (
  <TextView size={FontSizes.fontSubTitle} color={Colors.mineShaft} {...props} />
);
