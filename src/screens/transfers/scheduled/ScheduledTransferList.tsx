import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Loader, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { ScheduledTransferItem } from './ScheduledTransferItem';
import { useGetScheduledTransfer } from './useGetScheduledTransfer';

/** Room for the three that there can be. */
const HEIGHT = 250;

/** The scheduled transfers as the bank has them now, and anew with every `version`. */
export function ScheduledTransferList({ version }: { version: number }) {
  const { response, loading } = useGetScheduledTransfer(version);
  const { fontScale } = useWindowDimensions();
  if (response.length === 0) {
    return (
      <View style={styles.empty}>
        {loading ? (
          <Loader visible />
        ) : (
          <TextView
            align="center"
            size={FontSizes.fontSubTitle}
            color={Colors.warmGray}
            text={getText('noData')}
          />
        )}
      </View>
    );
  }
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={{ maxHeight: HEIGHT * fontScale }}
      contentContainerStyle={styles.rows}
    >
      {response.map((series) => (
        <ScheduledTransferItem key={series.groupProgramed} data={series} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  rows: { paddingBottom: 8 },
  empty: { minHeight: 80, justifyContent: 'center', padding: 16 },
});
