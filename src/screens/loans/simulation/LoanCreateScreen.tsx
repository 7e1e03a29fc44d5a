import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  BorderRadiusCard,
  ContainerParent,
  Heading,
  SecondLine,
  SliderTrack,
  TextView,
  Touchable,
  Zivu,
} from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { LoanDestination } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { useSheets } from '@/utils/useSheets';
import { timeout } from '@/utils/wait';

import { loanConstitution } from '../confirm/loanConstitution';
import type { LoansScreenProps } from '../LoansStackParams';
import { loanDetails } from '../loanDetails';
import { RatesChip } from '../RatesChip';
import { trackLoan } from '../trackLoan';
import { BoundCards } from './BoundCards';
import { DestinationSheet } from './DestinationSheet';
import { LoanAmountModal } from './LoanAmountModal';
import { LoanCostCard } from './LoanCostCard';
import { LoanDuesModal } from './LoanDuesModal';
import { useLoanSimulation } from './useLoanSimulation';

const STEP = 100;
/** On a lower window the dues would lie under the cost. */
const SHORT = 640;

/** How much and in how many dues, always beside what that costs. */
export function LoanCreateScreen({ navigation, route }: LoansScreenProps<'LoanCreateScreen'>) {
  const { account, userPhone } = route.params;
  const loan = useLoanSimulation(account);
  const sheets = useSheets<'dues' | 'destination'>();
  const [typed, setTyped] = useState<number>();
  const isShort = useWindowDimensions().height < SHORT;
  const { terms, simulated } = loan;
  const { minAmount, maxAmount } = terms?.bound ?? { minAmount: 0, maxAmount: 0 };
  const amount = terms?.amount ?? 0;

  async function takeTyped() {
    setTyped(undefined);
    if (typed === undefined) return;
    loan.setAmount(typed);
    await timeout(500); // the page leaves first
    loan.simulateAmount(typed);
  }

  /** What is shown may have been worked out for other terms, if the bank didn't answer: then it is asked again. */
  function goOn() {
    if (loan.isCurrent) sheets.show('destination');
    else loan.simulateAmount(amount);
  }

  const choose = (destination: LoanDestination) =>
    sheets.closeThen(() => {
      if (!simulated || destination.code === 0) return;
      const { simulation, bound } = simulated;
      navigation.navigate('LoanConfirmScreen', {
        userPhone,
        data: { simulation, destination, details: loanDetails(simulation, bound.allowDues) },
        constitute: loanConstitution(navigation, { account, destination, ...simulated }),
        track: () => trackLoan(simulation, simulated.amount, bound.allowDues),
      });
    });

  return (
    <ContainerParent loading={loan.loading} withPaddingBottom={false} testID="LoanCreateScreen">
      <BorderRadiusCard>
        <ScrollView
          contentContainerStyle={[styles.page, isShort && styles.short]}
          testID="LoanCreateScreen.scrollView"
        >
          <Heading align="center" text={getText('loans.howMuchMoney')} />
          <Touchable
            disabled={!terms}
            onPress={() => setTyped(amount)}
            style={styles.amount}
            testID="LoanCreateScreen.amount"
          >
            <TextView
              bold
              lines={1}
              adjustsFontSizeToFit
              size={FontSizes.thirtyTwo}
              color={Colors.mineShaft}
              text={Formatter.currency(amount)}
              style={styles.figures}
            />
            <Zivu name="edit" size={20} color={Colors.dodgerBlue} />
          </Touchable>
          <View style={styles.slider}>
            <SliderTrack
              accessibilityLabel={getText('loans.howMuchMoney')}
              min={minAmount}
              max={maxAmount}
              value={amount}
              valueText={Formatter.currency(amount)}
              step={STEP}
              onSlide={loan.setAmount}
              onRelease={loan.simulateAmount}
            />
            <View style={styles.ends}>
              <SecondLine text={Formatter.currency(minAmount)} />
              <SecondLine text={Formatter.currency(maxAmount)} />
            </View>
          </View>
          <RatesChip cft={simulated?.simulation.cft} tna={simulated?.simulation.tna} />
          <BoundCards bounds={loan.bounds} selected={terms?.bound} onSelect={loan.chooseBound} />
        </ScrollView>
        <LoanCostCard
          simulation={simulated?.simulation}
          disabled={amount <= 0}
          onShowDues={() => sheets.show('dues')}
          onContinue={goOn}
        />
      </BorderRadiusCard>
      <LoanAmountModal
        isVisible={typed !== undefined}
        inputAmount={typed ?? amount}
        minAmount={minAmount}
        maxAmount={maxAmount}
        currency={symbolOf(account.currency) ?? ''}
        onChange={setTyped}
        onClose={() => void takeTyped()}
        onCancel={() => setTyped(undefined)}
      />
      {simulated?.simulation.dues.length ? (
        <LoanDuesModal
          isVisible={sheets.of('dues').visible}
          simulation={simulated.simulation}
          onClose={sheets.close}
        />
      ) : null}
      <DestinationSheet {...sheets.of('destination')} destinations={loan.destinations} onChoose={choose} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, padding: 16, paddingTop: 32 },
  short: { gap: 12, paddingTop: 8 },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  figures: { flexShrink: 1 },
  slider: { gap: 4 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
