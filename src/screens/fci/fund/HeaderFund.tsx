import { StyleSheet, View } from 'react-native';

import { Title, useLargeLetters, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { FciFund } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import { capitalizeWords } from '@/utils/texts';

import { PerformanceComponent } from '../PerformanceComponent';
import { riskOf } from '../riskOf';
import { Box } from './Box';

/** The most important facts about a fund: its risk, when money is paid out, and its performance. */
export function HeaderFund({ data }: { data: FciFund }) {
  const { didi } = riskOf(data.fundRisk);
  const half = useLargeLetters() ? styles.whole : styles.half;
  const { monthPerformant, yearPerformant } = data.fundDetail;
  return (
    <View style={styles.facts}>
      <Box label={getText('fci.risk')} style={half}>
        <View style={styles.risk}>
          <Title text={capitalizeWords(data.fundRisk)} style={styles.word} />
          <Zivu name={didi} size={32} stroke={Colors.dodgerBlue} />
        </View>
      </Box>
      <Box label={getText('fci.accreditation')} style={half}>
        <Title text={getText('fci.immediate')} />
      </Box>
      <Box inLine label={getText('fci.monthlyPerformance')} style={styles.whole}>
        <PerformanceComponent performant={monthPerformant} />
      </Box>
      <Box inLine label={getText('fci.stimatedPerformance')} style={styles.whole}>
        <PerformanceComponent performant={yearPerformant} />
      </Box>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  half: { flexGrow: 1, minWidth: '48%' },
  whole: { flexBasis: '100%' },
  risk: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: -4 },
  word: { flexGrow: 1 },
});
