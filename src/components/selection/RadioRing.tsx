import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** The ring of a radio button, which is filled when its option is chosen. */
export const RadioRing = ({ selected }: { selected: boolean }) => (
  <View style={[styles.ring, selected && styles.chosen]}>
    {selected ? <View style={styles.bullet} /> : null}
  </View>
);

const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 12,
    borderColor: Colors.warmGray,
  },
  chosen: { borderColor: Colors.dodgerBlue },
  bullet: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.dodgerBlue },
});
