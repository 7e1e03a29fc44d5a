import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components';
import { PagerPage } from '@/components/lists/PagerPage';
import { useChoiceRow } from '@/components/lists/useChoiceRow';
import type { SavingAccount } from '@/services/SavingAccountService.types';

import { CardPaymentBaseComponent } from '../face/CardPaymentBaseComponent';
import { methodName } from './methodName';
import type { PaymentMethodOption } from './paymentMethodsOf';

type Props = {
  paymentMethods: readonly PaymentMethodOption[];
  account: SavingAccount | undefined;
  paymentAmount: number;
  position: number;
  setCardActive: (position: number) => void;
};

const GAP = 12;
/** How much of the neighbouring cards is visible, including the gap. */
const PEEK = 30;

/** The payment methods side by side, the chosen one in the middle. Pressing a neighbour chooses it. */
export function PaymentMethodCarousel({
  paymentMethods,
  account,
  paymentAmount,
  position,
  setCardActive,
}: Props) {
  const step = useWindowDimensions().width - 2 * PEEK + GAP;
  const { row, option } = useChoiceRow({
    step,
    count: paymentMethods.length,
    chosen: position,
    onChoose: setCardActive,
  });
  return (
    // Around the scroll view: with a role of its own, Android's screen reader wouldn't scroll it.
    <View accessibilityRole="radiogroup">
      <ScrollView
        {...row}
        horizontal
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        style={styles.carousel}
        contentContainerStyle={styles.cards}
        testID="PaymentMethodCarousel"
      >
        {paymentMethods.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a method is identified by its position
          <View key={index} style={styles.card}>
            <PagerPage current={index === position} accessible={!item.linkPaymentMethod}>
              <CardPaymentBaseComponent item={item} account={account} paymentAmount={paymentAmount} />
            </PagerPage>
            <Touchable
              accessibilityRole="radio"
              accessibilityLabel={methodName(item)}
              aria-checked={index === position}
              // On the chosen card, presses go through to the button below this layer.
              pointerEvents={index === position ? 'none' : 'auto'}
              {...option(index)}
              style={StyleSheet.absoluteFill}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Browsers snap to each card by these styles. */
  carousel: { flexGrow: 0, scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' } as ViewStyle,
  cards: { gap: GAP, paddingHorizontal: PEEK, paddingVertical: 4 },
  card: { scrollSnapAlign: 'center' } as ViewStyle,
});
