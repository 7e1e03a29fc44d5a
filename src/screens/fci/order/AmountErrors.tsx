import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { Colors } from '@/theme/Colors';

/** What is wrong with a typed amount. The room for one line is always there, so that nothing jumps. */
export const AmountErrors = ({ texts }: { texts: readonly (string | false)[] }) => (
  <View accessibilityLiveRegion="polite" style={styles.errors}>
    {texts
      .filter((text) => text !== false)
      .map((text) => (
        <BodyText key={text} align="center" color={Colors.banelcoRed} text={text} />
      ))}
  </View>
);

const styles = StyleSheet.create({ errors: { gap: 8, minHeight: 20, marginVertical: 12 } });
