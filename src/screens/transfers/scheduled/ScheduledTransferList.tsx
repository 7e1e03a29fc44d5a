import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BodyText, Loader, RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { ScheduledTransferItem } from './ScheduledTransferItem';
import type { ScheduledTransfers } from './useGetScheduledTransfer';

/** Fits three transfers, the most that can be scheduled. */
const HEIGHT = 250;

/** The list of scheduled transfers. */
export function ScheduledTransferList({ answer, loading, askAgain }: ScheduledTransfers) {
  const { fontScale } = useWindowDimensions();
  if (!answer || (loading && answer.length === 0)) {
    return (
      <View style={styles.empty}>{loading ? <Loader visible /> : <RetryLink onPress={askAgain} />}</View>
    );
  }
  if (answer.length === 0)
    return <BodyText align="center" color={Colors.warmGray} text={getText('noData')} style={styles.empty} />;
  return (
    <View>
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
      {/* After an order, the old list may lack it. */}
      {loading ? <Loader visible /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingBottom: 8 },
  empty: { minHeight: 80, justifyContent: 'center', padding: 16 },
});
