import { StyleSheet, View } from 'react-native';

import { BodyText, RetryLink, Skeleton } from '@/components';
import { getText } from '@/i18n/getText';
import { AverageBalanceService } from '@/services/AverageBalanceService';
import { Colors } from '@/theme/Colors';
import { useAnswer } from '@/utils/useAnswer';

import { currentMonth } from '../analysis/months';
import { AverageBalanceBox } from './AverageBalanceBox';
import { AverageBalancePending } from './AverageBalancePending';
import { compareAverages } from './compareAverages';

type Props = {
  /** "2024" */
  year: string;
  /** "03" */
  month: string;
  /** Opens the explanation. */
  navigate: () => void;
};

async function loadAverages() {
  const { averageBalances } = await AverageBalanceService.getAverageBalance();
  if (!Array.isArray(averageBalances)) throw new TypeError('The answer holds no averages');
  return averageBalances;
}

/** The customer's average balance in a month. The bank only provides it once the month is over. */
export function AverageBalance({ year, month, navigate }: Props) {
  const { answer, loading, askAgain } = useAnswer({ version: year, ask: loadAverages });
  const isCurrentMonth = currentMonth() === `${year}-${month}-01`;
  return (
    <View style={styles.box}>
      {isCurrentMonth ? (
        <AverageBalancePending navigate={navigate} />
      ) : answer ? (
        <AverageBalanceBox navigate={navigate} {...compareAverages(answer, Number(year), Number(month))} />
      ) : loading ? (
        <Skeleton width={136} height={24} />
      ) : (
        <>
          <BodyText align="center" color={Colors.white} text={getText('averageBalance.errorCalledService')} />
          <RetryLink onPress={askAgain} style={styles.retry} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  retry: { paddingVertical: 12, color: Colors.white },
  box: {
    minHeight: 76,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(7, 18, 61, 0.2)',
  },
});
