import { StyleSheet, View } from 'react-native';

import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { ButtonsCard } from './ButtonsCard';
import { FixedTermsHeaderAmount } from './FixedTermsHeaderAmount';
import { GainSummary } from './GainSummary';
import { TnaInfoButton } from './TnaInfoButton';
import { well } from './well';

type Props = { capital: number; interest: number; onNew: () => void; onSimulate: () => void };

/** The totals of the active peso deposits, with buttons to make or simulate a new one. */
export const FixedTermsHead = ({ capital, interest, onNew, onSimulate }: Props) => (
  <View style={styles.head}>
    <View style={styles.totals}>
      <FixedTermsHeaderAmount title={getText('fixedTerms.cardTitle')} account={capital} />
      <GainSummary title={getText('fixedTerms.cardSubtitle')} value={Formatter.currency(interest)} />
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
