import { StyleSheet, View } from 'react-native';

import { BodyText, Switch, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { isPaused: boolean; onToggle: () => void };

/** The switch that pauses a scheduled transfer. */
export function PauseRow({ isPaused, onToggle }: Props) {
  const label = getText('transfers.options.pauseScheduleTransfer');
  return (
    <View style={styles.row}>
      <Zivu name="pause" size={24} stroke={Colors.mineShaft} />
      <BodyText medium text={label} style={styles.label} />
      <Switch accessibilityLabel={label} active={isPaused} onToogle={onToggle} testID="PauseRow.switch" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { flex: 1 },
});
