import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

export const CalculatorDisclaimer = () => (
  <View style={styles.row}>
    <TextView
      medium
      align="center"
      size={FontSizes.fontMin}
      color={Colors.warmGray}
      text={getText('crypto.calculator.disclaimer')}
    />
  </View>
);

const styles = StyleSheet.create({ row: { alignSelf: 'center', maxWidth: 290 } });
