import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** A tag that marks a new feature. */
export const NewTag = () => (
  <View style={styles.tag}>
    <TextView medium size={FontSizes.ten} color={Colors.blueText} text={getText('new').toLowerCase()} />
  </View>
);

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 8, borderRadius: 10, backgroundColor: Colors.transparentBlue },
});
