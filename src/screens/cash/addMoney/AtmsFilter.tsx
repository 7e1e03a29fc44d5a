import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BodyText, BottomSheet } from '@/components';
import { getText } from '@/i18n/getText';

import { AtmFilterButton } from './AtmFilterButton';
import type { AtmOperationMode } from './AtmOperationMode';

type Props = {
  mode: AtmOperationMode;
  onChange: (mode: AtmOperationMode) => void;
  /** Whether to hide the buttons, for instance while the details of a machine are open. */
  hidden: boolean;
};

const modes = [
  { mode: 'deposit', label: 'atmsMap.deposit' },
  { mode: 'extraction', label: 'atmsMap.extractMoney' },
] as const;

/** A sheet that chooses which machines the map shows in blue: those for deposits, or for withdrawals. */
export function AtmsFilter({ mode: active, onChange, hidden }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet greyHeader title={getText('atmsMap.bottomSheetTitle')}>
      <View style={[styles.columns, { paddingBottom: 16 + bottom }, hidden && styles.hidden]}>
        {modes.map(({ mode, label }) => (
          <View key={mode} style={styles.column}>
            <BodyText text={getText(label)} />
            <AtmFilterButton
              active={mode === active}
              didi="group"
              textButton={getText('atmsMap.banelcoAtms')}
              onPress={() => onChange(mode)}
            />
          </View>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  /** Aligns the buttons, even if the texts above them differ in height. */
  column: { flex: 1, justifyContent: 'space-between', gap: 8 },
  hidden: { opacity: 0 },
});
