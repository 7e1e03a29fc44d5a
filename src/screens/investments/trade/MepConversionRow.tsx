import { StyleSheet, View } from 'react-native';

import { SecondLine, Title } from '@/components';
import { Colors } from '@/theme/Colors';

/** The price, shown between the two amounts. */
export const MepConversionRow = ({ conversionInfo }: { conversionInfo: string }) => (
  <View accessible style={styles.row}>
    <View style={styles.badge}>
      <Title color={Colors.newGray} maxFontSizeMultiplier={1} text="=" />
    </View>
    <SecondLine text={conversionInfo} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  badge: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.borderGrey,
  },
});
