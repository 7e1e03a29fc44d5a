import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** What is wrong with the amounts of a calculator. It keeps its line while nothing is. */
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
