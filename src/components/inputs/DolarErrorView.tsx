import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The error of a currency calculator. Its line is reserved while there is none. */
export function DolarErrorView({ error }: { error: string }) {
  return (
    <TextView
      medium
      accessibilityLiveRegion="polite"
      align="center"
      text={error || ' '}
      size={FontSizes.fontMin}
      color={Colors.red}
    />
  );
}
