import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  Heading,
  RetryLink,
  useLargeLetters,
} from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { LoanDestination } from '@/services/LoanService.types';

import { loanConstitution } from '../confirm/loanConstitution';
import type { LoansScreenProps } from '../LoansStackParams';
import { loanDetails } from '../loanDetails';
import { RatesChip } from '../RatesChip';
import { trackLoan } from '../trackLoan';
import { AmountChooser } from './AmountChooser';
import { BoundCards } from './BoundCards';
import { DestinationSheet } from './DestinationSheet';
import { LoanCostCard } from './LoanCostCard';
import { LoanDuesModal } from './LoanDuesModal';
import { useLoanSimulation } from './useLoanSimulation';

/** The window height below which the layout is more compact: the cost would cover the installments otherwise. */
const SHORT = 640;

/** The height below which the cost scrolls with the page, as in a browser that is zoomed in: it would fill the window. */
const SHORTEST = 480;

/** Asks for a loan's amount and number of installments, and always shows what it would cost. */
export function LoanCreateScreen({ navigation, route }: LoansScreenProps<'LoanCreateScreen'>) {
  const { account, userPhone } = route.params;
  const loan = useLoanSimulation(account);
  const sheets = useSheets<'dues' | 'destination'>();
  const { height } = useWindowDimensions();
  const isLarge = useLargeLetters();
  const { terms, simulated } = loan;
  if (!terms || !simulated)
    return (
      <ContainerParent loading={loan.loading} testID="LoanCreateScreen">
        <BorderRadiusCard>
          {loan.hasNoOffer ? (
            <BodyText align="center" text={getText('loans.noOffer')} style={styles.none} />
          ) : loan.loading ? null : (
            <RetryLink onPress={loan.retry} />
          )}
        </BorderRadiusCard>
      </ContainerParent>
    );
  const { amount } = terms;
  const { simulation, bound } = simulated;

  /** Continues if the cost shown belongs to the chosen terms. If not, the last simulation failed and is repeated. */
  function goOn() {
    if (loan.isCurrent) sheets.show('destination');
    else loan.simulateAmount(amount);
  }

  const choose = (destination: LoanDestination) =>
    sheets.closeThen(() => {
      if (destination.code === 0) return;
      const { allowDues } = bound;
      navigation.navigate('LoanConfirmScreen', {
        userPhone,
        data: { simulation, destination, details: loanDetails(simulation, allowDues) },
        constitute: loanConstitution(navigation, { account, destination, ...simulated }),
        track: () => trackLoan(simulation, simulated.amount, allowDues),
      });
    });

  const cost = (
    <LoanCostCard
      simulation={simulation}
      disabled={amount <= 0}
      onShowDues={() => sheets.show('dues')}
      onContinue={goOn}
    />
  );
  const [costInPage, costBelow] = isLarge || height < SHORTEST ? [cost, null] : [null, cost];
  return (
    <ContainerParent loading={loan.loading} withPaddingBottom={false} testID="LoanCreateScreen">
      <BorderRadiusCard>
        <ScrollView
          keyboardShouldPersistTaps="handled" // also holds for the dialog to type the amount
          contentContainerStyle={styles.fill}
          testID="LoanCreateScreen.scrollView"
        >
          <View style={[styles.page, height < SHORT && styles.short]}>
            <Heading align="center" text={getText('loans.howMuchMoney')} />
            <AmountChooser
              terms={terms}
              currency={symbolOf(account.currency) ?? ''}
              onSlide={loan.setAmount}
              onRelease={loan.simulateAmount}
            />
            <RatesChip cft={simulation.cft} tna={simulation.tna} />
            <BoundCards bounds={loan.bounds} selected={terms.bound} onSelect={loan.chooseBound} />
          </View>
          {costInPage}
        </ScrollView>
        {costBelow}
      </BorderRadiusCard>
      {simulation.dues.length ? (
        <LoanDuesModal simulation={simulation} isVisible={sheets.of('dues').visible} onClose={sheets.close} />
      ) : null}
      <DestinationSheet {...sheets.of('destination')} destinations={loan.destinations} onChoose={choose} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  page: { flexGrow: 1, gap: 24, padding: 16, paddingTop: 32 },
  short: { gap: 12, paddingTop: 8 },
  none: { padding: 32 },
});
