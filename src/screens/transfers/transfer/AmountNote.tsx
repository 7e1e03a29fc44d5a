import { StyleSheet } from 'react-native';

import { BodyText, Chip } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { AmountIssue } from './checkTransferAmount';

type Props = {
  issue: AmountIssue | undefined;
  /** What is left of the daily limit, formatted. */
  limit: string;
};

/** A note under an amount that says what is wrong with it. */
export function AmountNote({ issue, limit }: Props) {
  if (!issue) return null;
  const text = {
    overBalance: getText('coinTransactions.error.insufficientFounds'),
    overLimit: `${getText('transfers.transferLimit')}: ${limit}`,
    fundsNeededLater: getText('transfers.warningScheduledTransfer'),
  }[issue];
  if (issue !== 'fundsNeededLater') return <Chip error text={text} style={styles.note} />;
  return (
    <BodyText
      accessibilityLiveRegion="polite"
      align="center"
      color={Colors.newGray}
      text={text}
      style={styles.note}
    />
  );
}

const styles = StyleSheet.create({ note: { marginTop: 12 } });
