import { useWindowDimensions } from 'react-native';

import { fittingSize } from './fittingSize';
import { mostEnlarged } from './mostEnlarged';
import { TextView, type TextViewProps } from './TextView';

type Props = TextViewProps & {
  text: string;
  /** Used where there is room for it. */
  size: number;
  /** The width that the narrowest place keeps for other things: margins, a sign, an icon. */
  beside: number;
};

/** An amount in one piece: a large sum takes smaller figures. */
export function Figures({ text, size, beside, ...look }: Props) {
  const { width, fontScale } = useWindowDimensions();
  const room = (width - beside) / Math.min(fontScale, mostEnlarged);
  return (
    <TextView
      lines={1}
      maxFontSizeMultiplier={mostEnlarged}
      size={fittingSize(text, room, size)}
      text={text}
      {...look}
    />
  );
}
