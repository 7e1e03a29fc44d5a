import { useWindowDimensions } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';

/** The name of who gets the money: cut off after one line, unless the system font is enlarged. */
export function ReceiverName({ name }: { name: string }) {
  const { fontScale } = useWindowDimensions();
  return <TextView bold lines={fontScale > 1 ? undefined : 1} color={Colors.mineShaft} text={name} />;
}
