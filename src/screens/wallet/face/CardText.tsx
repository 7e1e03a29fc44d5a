import { TextView } from '@/components';
import type { TextViewProps } from '@/components/texts/TextView';
import { FontSizes } from '@/theme/FontSizes';

/** Text on a card. It grows less with large letters, as there is little room. */
export const CardText = ({ text, semiBold = false, ...look }: TextViewProps) =>
  text ? (
    <TextView
      medium={!semiBold}
      semiBold={semiBold}
      size={FontSizes.fontMin}
      maxFontSizeMultiplier={1.3}
      text={text}
      {...look}
    />
  ) : null;
