import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanSimulation } from '@/services/LoanService.types';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

import { DueBadge } from '../DueBadge';

type Props = { isVisible: boolean; simulation: Pick<LoanSimulation, 'dues'>; onClose: () => void };

/** The list of the installments that a loan would have, with dates and amounts. */
export const LoanDuesModal = ({ isVisible, simulation, onClose }: Props) => (
  <BottomModal
    showGreyHeader
    fullHeight
    visible={isVisible}
    title={getText('loans.duesWouldBe')}
    onClose={onClose}
    testID="LoanDuesModal"
  >
    <View style={styles.list}>
      {simulation.dues.map(({ dueNumber, dueDate, amount }) => (
        <View key={dueNumber} accessible style={styles.row}>
          <DueBadge text={Formatter.dateDayMonth(dueDate)} />
          <BodyText text={getText('loans.due', { due: dueNumber })} />
          <Title
            align="right"
            size={FontSizes.fontBigMedium}
            text={writeKnown(amount)}
            style={styles.amount}
          />
        </View>
      ))}
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  list: { gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
  row: {
    ...frame,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 12,
    minHeight: 52,
    padding: 12,
  },
  amount: { flexGrow: 1 },
});
