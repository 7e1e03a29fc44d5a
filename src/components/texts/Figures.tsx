import { useWindowDimensions } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { fittingSize } from './fittingSize';
import { mostEnlarged } from './mostEnlarged';
import { TextView, type TextViewProps } from './TextView';

type Props = TextViewProps & {
  text: string;
  /** Used where there is room for it. */
  size?: number;
  /** What else takes the screen's width: margins, a sign, an icon. */
  beside?: number;
};

/** An amount in one piece: a large sum takes smaller figures. */
export function Figures({ text, size = FontSizes.thirtyTwo, beside = 64, ...look }: Props) {
  const { width, fontScale } = useWindowDimensions();
  const room = (width - beside) / Math.min(fontScale, mostEnlarged);
  return (
    <TextView
      lines={1}
      maxFontSizeMultiplier={mostEnlarged}
      size={fittingSize(text, room, size)}
      color={Colors.mineShaft}
      text={text}
      {...look}
    />
  );
}
