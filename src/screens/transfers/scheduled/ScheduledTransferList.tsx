import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Loader, RetryLink } from '@/components';

import { ScheduledTransferItem } from './ScheduledTransferItem';
import type { ScheduledTransfers } from './useGetScheduledTransfer';

/** Room for the three that there can be. */
const HEIGHT = 250;

/** The scheduled transfers as the bank has them now. */
export function ScheduledTransferList({ answer, loading, askAgain }: ScheduledTransfers) {
  const { fontScale } = useWindowDimensions();
  if (!answer) {
    return (
      <View style={styles.empty}>{loading ? <Loader visible /> : <RetryLink onPress={askAgain} />}</View>
    );
  }
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={{ maxHeight: HEIGHT * fontScale }}
      contentContainerStyle={styles.rows}
    >
      {answer.map((series) => (
        <ScheduledTransferItem key={series.groupProgramed} data={series} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  rows: { paddingBottom: 8 },
  empty: { minHeight: 80, justifyContent: 'center', padding: 16 },
});
