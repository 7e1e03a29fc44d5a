import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';

/** The title of a card, a row or a group. */
export const Title = (props: TextViewProps) => (
  <TextView semiBold size={FontSizes.fontSubTitle} color={Colors.mineShaft} {...props} />
);
