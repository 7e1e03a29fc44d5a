import { StyleSheet, View } from 'react-native';

import { BodyText, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';

type Props = {
  item: { didi: DrawingName; name: string; onPressItem: () => void; testID: string };
  redColor?: boolean;
  backgroundWhite?: boolean;
};

/** An entry of a page of options. */
export const MoreOptionsItem = ({ item, redColor = false, backgroundWhite = false }: Props) => (
  <Touchable onPress={item.onPressItem} style={styles.row} testID={item.testID}>
    <View style={[styles.tile, backgroundWhite && styles.white, redColor && styles.red]}>
      <Zivu name={item.didi} size={28} color={redColor ? Colors.white : Colors.mineShaft} />
    </View>
    <BodyText style={styles.name} text={item.name} />
    <Zivu name="chevron-right" size={24} color={Colors.mineShaft} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 58, paddingHorizontal: 16 },
  tile: {
    width: 40,
    height: 40,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.borderGrey,
  },
  white: { backgroundColor: Colors.white },
  red: { backgroundColor: Colors.grapefruit },
  name: { flex: 1 },
});
