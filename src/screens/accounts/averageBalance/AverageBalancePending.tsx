import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { AverageBalanceHelp } from './AverageBalanceHelp';

export const AverageBalancePending = ({ navigate }: { navigate: () => void }) => (
  <View style={styles.row}>
    <BodyText color={Colors.white} text={getText('averageBalance.pending')} style={styles.text} />
    <AverageBalanceHelp navigate={navigate} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
