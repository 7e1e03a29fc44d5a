import { useWindowDimensions } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { fittingSize } from './fittingSize';
import { mostEnlarged } from './mostEnlarged';
import { TextView, type TextViewProps } from './TextView';

type Props = TextViewProps & {
  text: string;
  /** Font size, if there is enough room for it. */
  size?: number;
  /** Width taken up by other things, in points: margins, a sign, an icon. */
  beside?: number;
};

/** An amount on one line. A long one gets a smaller font size. */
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
