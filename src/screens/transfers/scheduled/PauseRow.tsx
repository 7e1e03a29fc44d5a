import { StyleSheet, View } from 'react-native';

import { Switch, TextView, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { isPaused: boolean; onToggle: () => void };

/** Whether a scheduled transfer rests. */
export function PauseRow({ isPaused, onToggle }: Props) {
  const label = getText('transfers.options.pauseScheduleTransfer');
  return (
    <View style={styles.row}>
      <Zivu name="pause" size={24} stroke={Colors.mineShaft} />
      <TextView
        medium
        size={FontSizes.fontSubTitle}
        color={Colors.mineShaft}
        text={label}
        style={styles.label}
      />
      <Switch accessibilityLabel={label} active={isPaused} onToogle={onToggle} testID="PauseRow.switch" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { flex: 1 },
});
