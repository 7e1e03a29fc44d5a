import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

/** A bubble that points up at where to begin. */
export const StartHint = () => (
  <View accessibilityLiveRegion="polite" style={styles.place}>
    <View style={styles.tip} />
    <View style={[GlobalStyles.card, styles.bubble]}>
      <BodyText text={getText('fci.startHint')} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  tip: {
    width: 12,
    height: 12,
    marginBottom: -6,
    backgroundColor: Colors.white,
    transform: [{ rotate: '45deg' }],
  },
  bubble: { paddingHorizontal: 16, paddingVertical: 12 },
});
