import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView, type TextViewProps } from './TextView';

/** What a page is about, where no header says it. */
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
