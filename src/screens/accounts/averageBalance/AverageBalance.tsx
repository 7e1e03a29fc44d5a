import { StyleSheet, View } from 'react-native';

import { getText } from '@/i18n/getText';
import { AverageBalanceService } from '@/services/AverageBalanceService';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';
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

function showFailure(error: unknown) {
  const subtitle = getText(
    error instanceof ServiceError
      ? 'averageBalance.errorCalledService'
      : 'averageBalance.errorProcesingAverageBalance',
  );
  AppActions.showError({ errorModal: { show: true, subtitle } });
}

/** How much the customer had on average in a month. The bank tells it when the month is over. */
export function AverageBalance({ year, month, navigate }: Props) {
  const { answer = [] } = useAnswer({
    about: 'averages',
    version: year,
    ask: loadAverages,
    onFailure: showFailure,
  });
  const isCurrentMonth = currentMonth() === `${year}-${month}-01`;
  return (
    <View style={styles.box}>
      {isCurrentMonth ? (
        <AverageBalancePending navigate={navigate} />
      ) : (
        <AverageBalanceBox navigate={navigate} {...compareAverages(answer, Number(year), Number(month))} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 76,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(7, 18, 61, 0.2)',
  },
});
