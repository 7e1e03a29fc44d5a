import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SliderTrack, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';
import Formatter from '@/utils/Formatter';

import type { FciScreenProps } from '../FciStackParams';
import { useFund } from '../useFund';
import { checkRescue, PART_WHILE_CLOSED, percentOf, rescueLimits } from './checkRescue';
import { FundAmountPage } from './FundAmountPage';
import { useFundConfirmation } from './useFundConfirmation';

/** Asks how much to take out of a fund, as an amount or as a percentage of the holding. */
export function FciEnterAmountWithdrawScreen({ route }: FciScreenProps<'FciEnterAmountWithdrawScreen'>) {
  const { species } = route.params.data;
  const { fund, symbol } = useFund(species);
  const items = useStore(({ app }) => app.tenures?.tenure);
  const limits = rescueLimits(species, fund, items);
  const { holding, minimum, maximum } = limits;
  const [amount, setAmount] = useState(minimum);
  const { belowMinimum, overPart, overHolding } = checkRescue({ ...limits, amount });
  const problems = [
    belowMinimum && getText('fci.minimumWithdrawAmount', { value: Formatter.currency(minimum, symbol) }),
    overPart && getText('fci.maximumAvailableForWithdrawal', { percentage: PART_WHILE_CLOSED * 100 }),
    overHolding && getText('fci.amountDepositedIsGreater'),
  ].filter(Boolean);
  const confirm = useFundConfirmation('rescue', species);
  const part = `${percentOf(amount, holding)}%`;

  return (
    <FundAmountPage
      question={getText('fci.howMuchMoneyYouWithdraw')}
      problem={problems.join('\n') || undefined}
      currency={symbol}
      value={amount}
      onChange={setAmount}
      all={{ label: getText('fci.withdrawAll'), amount: maximum }}
      onContinue={confirm}
      testID="FciEnterAmountWithdrawScreen"
    >
      <View style={styles.slider}>
        <View style={styles.track}>
          <SliderTrack
            accessibilityLabel={getText('fci.spoken.part')}
            min={0}
            max={holding}
            step={0.01}
            value={Math.min(amount, holding)}
            valueText={part}
            onSlide={setAmount}
          />
        </View>
        <Title align="right" text={part} style={styles.part} />
      </View>
    </FundAmountPage>
  );
}

const styles = StyleSheet.create({
  slider: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', marginTop: 12 },
  track: { flex: 1 },
  part: { minWidth: 44 },
});
