import { StyleSheet, View } from 'react-native';

import { useLargeLetters } from '@/components';

import { LegalSituationSelect } from './LegalSituationSelect';
import { MaritalStatusSelect } from './MaritalStatusSelect';
import type { usePersonChoices } from './usePersonChoices';

type Props = Omit<ReturnType<typeof usePersonChoices>, 'loading'>;

/** The fields for marital status and occupation, side by side. */
export function PersonChoices({ lists, askAgain, ...choices }: Props) {
  const stacked = useLargeLetters();
  const field = { onMissing: askAgain, style: !stacked && styles.field };
  return (
    <View style={[styles.row, stacked && styles.stacked]}>
      <MaritalStatusSelect
        {...field}
        maritalStatuses={lists.maritalStatuses}
        currentMaritalStatus={choices.maritalStatus}
        onSelectMaritalStatus={choices.onMaritalStatus}
      />
      <LegalSituationSelect
        {...field}
        legalSituations={lists.legalSituations}
        currentLegalSituation={choices.legalSituation}
        onSelectLegalSituation={choices.onLegalSituation}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  stacked: { flexDirection: 'column' },
  field: { flex: 1 },
});
