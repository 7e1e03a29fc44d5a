import { StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { MovementsFilter } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import { useAnswer } from '@/utils/useAnswer';

import { AverageBalance } from '../averageBalance/AverageBalance';
import { AdiTotalBox } from './AdiTotalBox';
import { MonthStepper } from './MonthStepper';

type Props = {
  /** From the first to the last day of the month. */
  filter: MovementsFilter;
  /** When it changes, the totals are loaded again. */
  version: number;
  onChangeMonth: (month: string) => void;
  onHelp: () => void;
};

/** The top of the analysis: the choice of the month, its totals and its average balance. */
export function MonthSummary({ filter, version, onChangeMonth, onHelp }: Props) {
  const { accountNumber, dateFrom, dateTo } = filter;
  const {
    answer: totals,
    loading,
    askAgain,
  } = useAnswer({
    about: `${accountNumber} ${dateFrom}`,
    version,
    ask: () => SavingAccountService.getMovementsTotalizer(filter),
  });
  return (
    <View style={styles.ground}>
      <View style={styles.content}>
        <MonthStepper month={dateFrom} onChange={onChangeMonth} />
        {totals || loading ? (
          <View style={styles.totals}>
            <AdiTotalBox title={getText('adi.totalIncome')} amount={totals?.income} />
            <AdiTotalBox title={getText('adi.totalExpenses')} amount={totals?.expenses} />
          </View>
        ) : (
          <RetryLink onPress={askAgain} style={styles.retry} />
        )}
        <AverageBalance year={dateTo.slice(0, 4)} month={dateTo.slice(5, 7)} navigate={onHelp} />
      </View>
      <View style={styles.page} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.dodgerBlue },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  retry: { color: Colors.white },
  totals: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  /** The round corners of the white page that begins here. */
  page: { height: 16, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: Colors.white },
});
