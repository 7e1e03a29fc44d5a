import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { Colors } from '@/theme/Colors';

/** The name of who gets the money: cut off after one line, unless the system font is large. */
export function ReceiverName({ name }: { name: string }) {
  const isLarge = useLargeLetters();
  return <TextView bold lines={isLarge ? undefined : 1} color={Colors.mineShaft} text={name} />;
}
