import { TextView } from '@/components';
import type { TextViewProps } from '@/components/texts/TextView';
import { FontSizes } from '@/theme/FontSizes';

/** Words on a card, which has only so much room for them. */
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
