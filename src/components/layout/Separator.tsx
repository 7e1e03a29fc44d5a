import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';

type Props = { height?: number; fullWidth?: boolean; style?: StyleProp<ViewStyle> };

/** A thin, centred line. */
export function Separator({ height = 1, fullWidth = false, style }: Props) {
  const width = fullWidth ? '100%' : '90%';
  return <View style={[{ height, width, alignSelf: 'center', backgroundColor: Colors.borderGrey }, style]} />;
}
