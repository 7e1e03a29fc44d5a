import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';

const PICTURES: Record<string, DrawingName> = { '14296': 'fci', '24425': 'investiment' };

type Props = {
  /** The fund's code. */
  name: string;
  size?: number;
  styles?: StyleProp<ViewStyle>;
};

/** The picture of a fund. */
export const FciDidiComponent = ({ name, size = 32, styles: own }: Props) => (
  <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }, own]}>
    <Zivu name={PICTURES[name] ?? 'buildings'} size={size * 0.56} stroke={Colors.dodgerBlue} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 0,
    borderWidth: 1,
    borderColor: Colors.cardGrey,
    backgroundColor: Colors.white,
  },
});
