import { StyleSheet, View } from 'react-native';

import { BodyText, Chip } from '@/components';
import { announced } from '@/components/layout/announced';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { AmountIssue } from './checkTransferAmount';

type Props = {
  issue: AmountIssue | undefined;
  /** What is left of the daily limit, formatted. */
  limit: string;
};

/** A note under an amount that says what is wrong with it. */
export const AmountNote = (props: Props) => (
  <View {...announced} style={styles.line}>
    <Note {...props} />
  </View>
);

function Note({ issue, limit }: Props) {
  if (!issue) return null;
  const text = {
    overBalance: getText('coinTransactions.error.insufficientFounds'),
    overLimit: `${getText('transfers.transferLimit')}: ${limit}`,
    fundsNeededLater: getText('transfers.warningScheduledTransfer'),
  }[issue];
  if (issue !== 'fundsNeededLater') return <Chip error text={text} style={styles.note} />;
  return <BodyText align="center" color={Colors.newGray} text={text} style={styles.note} />;
}

const styles = StyleSheet.create({ line: { alignItems: 'center' }, note: { marginTop: 12 } });
