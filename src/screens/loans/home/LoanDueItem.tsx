import { StyleSheet } from 'react-native';

import { BodyText, Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanDue } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { DueBadge } from '../DueBadge';
import { dueState } from './dueState';

function badgeOf(due: LoanDue) {
  const state = dueState(due);
  if (state === 'pending') return { text: Formatter.dateDayMonth(due.dueDate) };
  return state === 'paid'
    ? { text: getText('loans.paid') }
    : { text: getText('loans.unPaid'), color: Colors.banelcoRed };
}

type Props = { due: LoanDue; onPress: () => void };

/** A due: when, which one, how much. */
export const LoanDueItem = ({ due, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.card} testID={`LoanDueItem.${due.dueNumber}`}>
    <DueBadge {...badgeOf(due)} />
    <BodyText text={getText('loans.due', { due: due.dueNumber })} />
    <Title align="right" text={Formatter.currency(due.amount)} style={styles.amount} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 12,
    minHeight: 64,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  amount: { flexGrow: 1 },
});
