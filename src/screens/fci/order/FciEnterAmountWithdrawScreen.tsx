import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldPage, Heading, MoneyInput, MyButton, SliderTrack, TextView, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import type { FciScreenProps } from '../FciStackParams';
import { useFund } from '../useFund';
import { AmountErrors } from './AmountErrors';
import { checkRescue, PART_WHILE_CLOSED, rescueLimits } from './checkRescue';
import { useFundConfirmation } from './useFundConfirmation';

/** In whole percent, never more than there is. */
const partOf = (amount: number, holding: number) =>
  holding > 0 ? Math.floor(Number((Math.min(amount / holding, 1) * 100).toFixed(2))) : 0;

/** How much to take out of a fund: typed, or as a part of what there is. */
export function FciEnterAmountWithdrawScreen({ route }: FciScreenProps<'FciEnterAmountWithdrawScreen'>) {
  const { species } = route.params.data;
  const { fund, symbol } = useFund(species);
  const items = useStore(({ app }) => app.tenures?.tenure);
  const limits = rescueLimits(species, fund, items);
  const { holding, minimum, maximum } = limits;
  const [amount, setAmount] = useState(minimum);
  const { belowMinimum, overPart, overHolding } = checkRescue({ ...limits, amount });
  const isWrong = belowMinimum || overPart || overHolding;
  const confirm = useFundConfirmation('rescue', species);
  const part = `${partOf(amount, holding)}%`;

  return (
    <FieldPage
      loading={false}
      foot={
        <>
          <TextView
            medium
            align="center"
            size={FontSizes.fontSubTitle}
            color={Colors.brandBlue}
            text={getText('fci.withdrawAll')}
            onPress={() => setAmount(maximum)}
          />
          <MyButton
            label={getText('continue')}
            disabled={amount === 0 || isWrong}
            onPressButton={() => confirm(amount)}
            testID="FciEnterAmountWithdrawScreen.continue"
          />
        </>
      }
      testID="FciEnterAmountWithdrawScreen"
    >
      <Heading align="center" text={getText('fci.howMuchMoneyYouWithdraw')} style={styles.question} />
      <MoneyInput
        focus
        roundNumber={false}
        currency={symbol}
        value={amount}
        initialValue={minimum}
        isValid={isWrong}
        onChange={({ value }) => setAmount(value || 0)}
        testID="FciEnterAmountWithdrawScreen.amount"
      />
      <AmountErrors
        texts={[
          belowMinimum &&
            getText('fci.minimumWithdrawAmount', { value: Formatter.currency(minimum, symbol) }),
          overPart && getText('fci.maximumAvailableForWithdrawal', { percentage: PART_WHILE_CLOSED * 100 }),
          overHolding && getText('fci.amountDepositedIsGreater'),
        ]}
      />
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
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  question: { marginBottom: 40 },
  slider: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 16 },
  track: { flex: 1 },
  part: { minWidth: 44 },
});
