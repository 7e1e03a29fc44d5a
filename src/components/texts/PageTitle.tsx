import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';

/** The title of a page that has none in its header. */
export const PageTitle = (props: TextViewProps) => (
  <TextView
    bold
    align="center"
    accessibilityRole="header"
    size={FontSizes.fontTitle}
    color={Colors.mineShaft}
    {...props}
  />
);
