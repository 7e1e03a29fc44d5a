import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** How long a note takes to read. */
export const ReadingTime = ({ minutes }: { minutes: number }) => (
  <View style={styles.line}>
    <View style={styles.dot} />
    <TextView
      size={FontSizes.fontMin}
      color={Colors.white}
      text={getText('crypto.home.readingTime', { readingTime: minutes })}
    />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.white },
});
