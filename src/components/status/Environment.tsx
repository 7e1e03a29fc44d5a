import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { ENVIRONMENT } from '@/constants/config';
import { Colors } from '@/theme/Colors';

/** A mark on test builds, so that nobody mistakes one for the real app. */
export function Environment() {
  if (ENVIRONMENT !== 'TEST' && ENVIRONMENT !== 'IC') return null;
  return (
    <View style={styles.row}>
      <View style={styles.circle}>
        <TextView bold color={Colors.white} text="QA" maxFontSizeMultiplier={1} />
      </View>
      <TextView bold color={Colors.red} text={` - ${ENVIRONMENT}`} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 20,
    paddingBottom: 0,
    backgroundColor: Colors.newBackgroundGrey,
  },
  circle: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: Colors.red,
  },
});
