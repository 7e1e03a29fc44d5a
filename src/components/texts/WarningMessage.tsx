import type { StyleProp, TextStyle } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView } from './TextView';

type Props = { text?: string | undefined; color?: string | undefined; style?: StyleProp<TextStyle> };

/** An error message, which screen readers announce as soon as it appears. Only older pages use it. */
export function WarningMessage({ text = '', color = Colors.grapefruit, style }: Props) {
  return (
    <TextView
      medium
      align="center"
      accessibilityLiveRegion="polite"
      text={text}
      size={FontSizes.fontMin}
      color={color}
      style={style}
    />
  );
}
