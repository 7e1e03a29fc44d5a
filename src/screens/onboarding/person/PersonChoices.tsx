import { StyleSheet, View } from 'react-native';

import { useLargeLetters } from '@/components';
import type { ListEntry } from '@/services/OnboardingService.types';

import { LegalSituationSelect } from './LegalSituationSelect';
import { MaritalStatusSelect } from './MaritalStatusSelect';
import type { usePersonChoices } from './usePersonChoices';

type Props = Pick<
  ReturnType<typeof usePersonChoices>,
  'lists' | 'maritalStatus' | 'legalSituation' | 'askAgain'
> & {
  onMaritalStatus: (status: ListEntry) => void;
  onLegalSituation: (situation: ListEntry) => void;
};

/** The fields for marital status and occupation, side by side. */
export function PersonChoices({ lists, maritalStatus, legalSituation, askAgain, ...on }: Props) {
  const stacked = useLargeLetters();
  const field = { onMissing: askAgain, style: !stacked && styles.field };
  return (
    <View style={[styles.row, stacked && styles.stacked]}>
      <MaritalStatusSelect
        {...field}
        maritalStatuses={lists.maritalStatuses}
        currentMaritalStatus={maritalStatus}
        onSelectMaritalStatus={on.onMaritalStatus}
      />
      <LegalSituationSelect
        {...field}
        legalSituations={lists.legalSituations}
        currentLegalSituation={legalSituation}
        onSelectLegalSituation={on.onLegalSituation}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  stacked: { flexDirection: 'column' },
  field: { flex: 1 },
});
