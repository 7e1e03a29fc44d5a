import { StyleSheet, View } from 'react-native';

import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { ButtonsCard } from './ButtonsCard';
import { FixedTermsHeaderAmount } from './FixedTermsHeaderAmount';
import { GainSummary } from './GainSummary';
import { TnaInfoButton } from './TnaInfoButton';
import { well } from './well';

type Props = {
  /** `undefined` while the totals are unknown. */
  totals: { capital: number; interest: number } | undefined;
  onNew: () => void;
  onSimulate: () => void;
};

/** The totals of the active peso deposits, with buttons to make or simulate a new one. */
export const FixedTermsHead = ({ totals, onNew, onSimulate }: Props) => (
  <View style={styles.head}>
    <View style={styles.totals}>
      <FixedTermsHeaderAmount title={getText('fixedTerms.cardTitle')} account={totals?.capital} />
      <GainSummary
        title={getText('fixedTerms.cardSubtitle')}
        value={totals ? Formatter.currency(totals.interest) : '-'}
      />
    </View>
    <ButtonsCard
      buttons={[
        {
          name: getText('fixedTerms.pendings.newFixedTerms'),
          didi: 'moreActions',
          onPress: onNew,
          testID: 'FixedTermsPendingsScreen.new',
        },
        {
          name: getText('fixedTerms.pendings.simulateFixedTerms'),
          didi: 'fixedTerm',
          onPress: onSimulate,
          testID: 'FixedTermsPendingsScreen.simulate',
        },
      ]}
    />
    <TnaInfoButton />
  </View>
);

const styles = StyleSheet.create({
  head: { gap: 12, padding: 16, backgroundColor: Colors.dodgerBlue },
  totals: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: well },
});
