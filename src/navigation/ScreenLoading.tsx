import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** Stands in while the code of a screen arrives. */
export function ScreenLoading() {
  return (
    <View
      style={styles.centre}
      accessibilityRole="progressbar"
      accessibilityLabel={getText('spoken.loading')}
    >
      <ActivityIndicator color={Colors.dodgerBlue} />
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
});
