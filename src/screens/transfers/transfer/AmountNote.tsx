import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { AmountIssue } from './checkTransferAmount';

type Props = {
  issue: AmountIssue | undefined;
  /** What is left of the day's limit, written out. */
  limit: string;
};

/** Says under an amount what is wrong with it. */
export function AmountNote({ issue, limit }: Props) {
  if (!issue) return null;
  const text = {
    overBalance: getText('coinTransactions.error.insufficientFounds'),
    overLimit: `${getText('transfers.transferLimit')}: ${limit}`,
    fundsNeededLater: getText('transfers.warningScheduledTransfer'),
  }[issue];
  const isError = issue !== 'fundsNeededLater';
  return (
    <View style={[styles.note, isError && styles.error]} accessibilityLiveRegion="polite">
      <TextView
        medium={isError}
        align="center"
        size={FontSizes.fontSubTitle}
        color={isError ? Colors.banelcoRed : Colors.newGray}
        text={text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 12, paddingHorizontal: 12, paddingVertical: 4, borderRadius: 14 },
  error: { backgroundColor: 'rgba(255, 65, 65, 0.1)' },
});
