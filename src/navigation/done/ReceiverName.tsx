import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { Colors } from '@/theme/Colors';

/** On one line, and in large letters on as many as it needs. */
export function ReceiverName({ name }: { name: string }) {
  const isLarge = useLargeLetters();
  return <TextView bold lines={isLarge ? undefined : 1} color={Colors.mineShaft} text={name} />;
}
