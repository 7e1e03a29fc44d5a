import { StyleSheet, View } from 'react-native';

import { TextView, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

type Props = { item: { didiName: DrawingName; name: string; action: () => void } };

export const PopularServiceItem = ({ item: { didiName, name, action } }: Props) => (
  <Touchable onPress={action} style={styles.item}>
    <View style={styles.tile}>
      <Zivu name={didiName} size={40} stroke={Colors.dodgerBlue} />
    </View>
    <TextView
      align="center"
      maxFontSizeMultiplier={1.3}
      size={FontSizes.fontMin}
      color={Colors.mineShaft}
      text={name}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  item: { minWidth: 56, alignItems: 'center', gap: 8 },
  tile: {
    ...frame,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
