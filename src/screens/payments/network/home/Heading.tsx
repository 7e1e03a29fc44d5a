import type { StyleProp, TextStyle } from 'react-native';

import { TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { text: string; style?: StyleProp<TextStyle> };

/** Over each group of the payments' home. */
export const Heading = ({ text, style }: Props) => (
  <TextView
    semiBold
    accessibilityRole="header"
    size={FontSizes.fontSubTitle}
    color={Colors.mineShaft}
    text={text}
    style={style}
  />
);
