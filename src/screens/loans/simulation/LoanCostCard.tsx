import { StyleSheet, View } from 'react-native';

import { BodyText, ModalFooterContainer, MyButton, TextView, useLargeLetters } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanSimulation } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { writeKnown } from '@/utils/writeKnown';

import { AllDuesPill } from '../AllDuesPill';

type Props = {
  simulation: LoanSimulation;
  disabled: boolean;
  onShowDues: () => void;
  onContinue: () => void;
};

/** The loan's cost, right above the button, so that nobody continues without seeing it. */
export function LoanCostCard({ simulation, disabled, onShowDues, onContinue }: Props) {
  const [first] = simulation.dues;
  const isLarge = useLargeLetters(); // then the figures are below each other
  const align = isLarge ? 'left' : 'right';
  const figures = { bold: true, size: FontSizes.twenty, color: Colors.mineShaft };
  return (
    <ModalFooterContainer containerStyle={styles.card}>
      <View style={styles.figures}>
        <View accessible>
          <BodyText color={Colors.newGray} text={getText('loans.totalToPay')} />
          <TextView {...figures} text={writeKnown(simulation.totalAmountToPay)} />
        </View>
        <View accessible style={!isLarge && styles.right}>
          <BodyText align={align} color={Colors.newGray} text={getText('loans.firstDueToPay')} />
          <TextView {...figures} align={align} text={writeKnown(first ? first.amount : 0)} />
        </View>
      </View>
      <AllDuesPill onPress={onShowDues} />
      <MyButton
        label={getText('continue')}
        disabled={disabled}
        onPressButton={onContinue}
        testID="LoanCreateScreen.buttonContinue"
      />
    </ModalFooterContainer>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 24, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  right: { flexGrow: 1 },
});
