import { StyleSheet } from 'react-native';

import { BodyText, Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanDue } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

import { DueBadge } from '../DueBadge';
import { dueState } from './dueState';

const badges = {
  pending: ({ dueDate }: LoanDue) => Formatter.dateDayMonth(dueDate),
  paid: () => getText('loans.paid'),
  unpaid: () => getText('loans.unPaid'),
};

type Props = { due: LoanDue; onPress: () => void };

/** A row with an installment's date or state, its number and its amount. */
export const LoanDueItem = ({ due, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.card} testID={`LoanDueItem.${due.dueNumber}`}>
    <DueBadge text={badges[dueState(due)](due)} isUnpaid={dueState(due) === 'unpaid'} />
    <BodyText text={getText('loans.due', { due: due.dueNumber })} />
    <Title align="right" size={FontSizes.fontBigMedium} text={writeKnown(due.amount)} style={styles.amount} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    ...frame,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 12,
    minHeight: 64,
    padding: 12,
    backgroundColor: Colors.white,
  },
  amount: { flexGrow: 1 },
});
