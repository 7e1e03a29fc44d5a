import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Figures, SecondLine, SliderTrack, Touchable, Zivu } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { LoanAmountModal } from './LoanAmountModal';
import type { LoanTerms } from './LoanTerms';

const STEP = 100;

type Props = {
  terms: LoanTerms;
  currency: string;
  onSlide: (amount: number) => void;
  onRelease: (amount: number) => void;
};

/** Chooses the loan's amount, roughly with a slider or exactly by typing it. */
export function AmountChooser({ terms, currency, onSlide, onRelease }: Props) {
  const [typed, setTyped] = useState<number>();
  const {
    amount,
    bound: { minAmount, maxAmount },
  } = terms;
  const written = Formatter.currency(amount);
  const close = () => setTyped(undefined);

  async function take() {
    close();
    if (typed === undefined) return;
    onSlide(typed);
    await modalsGone();
    onRelease(typed);
  }

  return (
    <>
      <Touchable onPress={() => setTyped(amount)} style={styles.amount} testID="LoanCreateScreen.amount">
        <Figures bold size={FontSizes.thirtyTwo} color={Colors.mineShaft} text={written} beside={64} />
        <Zivu name="edit" size={20} color={Colors.dodgerBlue} />
      </Touchable>
      <View style={styles.slider}>
        <SliderTrack
          accessibilityLabel={getText('loans.howMuchMoney')}
          min={minAmount}
          max={maxAmount}
          value={amount}
          valueText={written}
          step={STEP}
          onSlide={onSlide}
          onRelease={onRelease}
        />
        <View style={styles.ends}>
          <SecondLine text={Formatter.currency(minAmount)} />
          <SecondLine text={Formatter.currency(maxAmount)} />
        </View>
      </View>
      <LoanAmountModal
        isVisible={typed !== undefined}
        inputAmount={typed ?? amount}
        minAmount={minAmount}
        maxAmount={maxAmount}
        currency={currency}
        onChange={setTyped}
        onClose={() => void take()}
        onCancel={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  slider: { gap: 4 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
