import { StyleSheet, View } from 'react-native';

import { getText } from '@/i18n/getText';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { MovementsFilter } from '@/services/SavingAccountService.types';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';
import { useAnswer } from '@/utils/useAnswer';

import { AverageBalance } from '../averageBalance/AverageBalance';
import { AdiTotalBox } from './AdiTotalBox';
import { MonthStepper } from './MonthStepper';

type Props = {
  /** From the first to the last day of the month. */
  filter: MovementsFilter;
  /** When it changes, the sums are asked anew. */
  version: number;
  onChangeMonth: (month: string) => void;
  onHelp: () => void;
};

/** The head of the analysis: which month, and its sums. */
export function MonthSummary({ filter, version, onChangeMonth, onHelp }: Props) {
  const { accountNumber, dateFrom, dateTo } = filter;
  const { answer: totals, loading } = useAnswer({
    about: `${accountNumber} ${dateFrom}`,
    version,
    ask: () => SavingAccountService.getMovementsTotalizer(filter),
    onFailure: showGenericError,
  });
  return (
    <View style={styles.ground}>
      <View style={styles.content}>
        <MonthStepper month={dateFrom} onChange={onChangeMonth} />
        <View style={styles.totals}>
          <AdiTotalBox title={getText('adi.totalIncome')} amount={totals?.income} loading={loading} />
          <AdiTotalBox title={getText('adi.totalExpenses')} amount={totals?.expenses} loading={loading} />
        </View>
        <AverageBalance year={dateTo.slice(0, 4)} month={dateTo.slice(5, 7)} navigate={onHelp} />
      </View>
      <View style={styles.page} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.dodgerBlue },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  totals: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  /** The round corners of the white page that begins here. */
  page: { height: 16, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: Colors.white },
});
