import { TextView } from '@/components/texts/TextView';
import { FontSizes } from '@/theme/FontSizes';

type HeaderTitleProps = { text: string | undefined; color: string };

/** The title of every header. It stands beside the buttons, so large letters enlarge it less. */
export function HeaderTitle({ text, color }: HeaderTitleProps) {
  return (
    <TextView
      semiBold
      align="center"
      size={FontSizes.fontSubTitle}
      color={color}
      lines={2}
      maxFontSizeMultiplier={1.3}
      text={text}
    />
  );
}
