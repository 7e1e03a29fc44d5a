import { StyleSheet, View } from 'react-native';

import { InitialCharactersCircle, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Whom the bank has found. */
export const NewContactHeader = ({ name }: { name: string }) => (
  <View style={styles.head}>
    <InitialCharactersCircle name={name} size={FontSizes.fontTitle} style={styles.person} />
    <TextView semiBold align="center" size={FontSizes.twenty} color={Colors.mineShaft} text={name} />
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, paddingVertical: 16 },
  person: { width: 72, height: 72, borderRadius: 36 },
});
