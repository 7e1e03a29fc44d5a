import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { FciFund, FciTenureItem } from '@/services/FciService.types';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

import { Box } from '../fund/Box';
import { FciLastMovements } from '../history/FciLastMovements';
import { InfoButton } from '../InfoButton';
import { PerformanceComponent } from '../PerformanceComponent';
import { FciHowCalculatePerformanceModal } from '../performance/FciHowCalculatePerformanceModal';
import { FundEvolutionChart } from '../performance/FundEvolutionChart';
import type { useFundHistorical } from '../performance/useFundHistorical';

type Props = Pick<ReturnType<typeof useFundHistorical>, 'interest' | 'chart'> & {
  fund: FciFund | undefined;
  settled: FciTenureItem | undefined;
  /** `undefined` while unknown. */
  money: number | undefined;
  symbol: string;
};

/** What the customer has in a fund, and how it has performed. */
export function SettledHolding({ fund, settled, money, interest, chart, symbol }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <View style={styles.line}>
        <BodyText text={getText('fci.performance')} />
        {fund ? <PerformanceComponent performant={fund.fundDetail.yearPerformant} /> : <BodyText text="-" />}
        <InfoButton about={getText('fci.performance')} onPress={() => setOpen(true)} />
      </View>
      <View style={styles.sums}>
        <Box label={getText('fci.moneyInTheBottom')} style={styles.sum}>
          <Title size={FontSizes.fontTitle} text={writeKnown(money, symbol)} />
        </Box>
        <Box label={getText('fci.generatedInterest')} style={styles.sum}>
          <Title
            size={FontSizes.fontBigMedium}
            text={interest ? Formatter.currency(interest, symbol) : '-'}
          />
        </Box>
      </View>
      <FundEvolutionChart {...chart} performanceAmount={settled?.performanceAmount} symbol={symbol} />
      <FciLastMovements />
      <FciHowCalculatePerformanceModal show={isOpen} onDismiss={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  sums: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: -8 },
  sum: { flexGrow: 1, paddingVertical: 12 },
});
