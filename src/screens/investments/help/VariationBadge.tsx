import { StyleSheet, View } from 'react-native';

import { SecondLine, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';

/** An arrow up on green or down on red, with an optional text. */
export const VariationBadge = ({ isDown, text }: { isDown: boolean; text?: string }) => (
  <View style={[styles.badge, isDown && styles.down]}>
    <Zivu name={isDown ? 'arrow-down' : 'arrow-up'} size={16} color={Colors.mineShaft} />
    {text ? <SecondLine medium color={Colors.mineShaft} text={text} /> : null}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: Colors.transparentGreen,
  },
  down: { backgroundColor: Colors.transparentRed },
});
