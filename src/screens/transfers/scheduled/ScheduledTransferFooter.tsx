import { StyleSheet, View } from 'react-native';

import { BodyText, Title, Zivu } from '@/components';
import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

import { describeRuns } from './describeRuns';

type Props = {
  /** The first day, "2025-03-10". */
  date: string;
  scheduledTransferType: EnumScheduledTransferType;
  /** Whether the customer chose the day: see `describeRuns`. */
  isChosen?: boolean;
};

/** A box that says when a scheduled transfer is going to be made. */
export const ScheduledTransferFooter = ({ date, scheduledTransferType, isChosen }: Props) => (
  <View style={styles.box} accessibilityLiveRegion="polite" testID="ScheduledTransferFooter">
    <View style={styles.title}>
      <Zivu name="clock" size={24} stroke={Colors.mineShaft} />
      <Title text={getText('transfers.options.scheduleTransferTitle')} style={styles.words} />
    </View>
    <BodyText color={Colors.newGray} text={describeRuns(scheduledTransferType, date, isChosen)} />
  </View>
);

const styles = StyleSheet.create({
  box: { ...frame, gap: 4, padding: 16, backgroundColor: Colors.white },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
});
