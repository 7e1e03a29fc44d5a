import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';

/** A less important text: the line under a title, a date, the label of a field. */
export const SecondLine = (props: TextViewProps) => (
  <TextView size={FontSizes.fontMin} color={Colors.newGray} {...props} />
);
