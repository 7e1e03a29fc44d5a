import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { SecondLine, TextView, Title } from '@/components';
import { fittingSize } from '@/components/inputs/fittingSize';
import { getText } from '@/i18n/getText';
import type { CardAmount } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

export type StatementFigure = { label: string; amount: CardAmount | undefined };

type Props = {
  /** What kind of debt it is. */
  children?: ReactNode;
  figures: readonly StatementFigure[];
  isWarningMessageVisible: boolean;
  styleContainer?: StyleProp<ViewStyle>;
};

/** The most that the system's letter size enlarges figures as large as these. */
const MOST_ENLARGED = 1.3;
/** The margins on both sides of a figure. */
const BESIDE = 96;

/** On one line, however long it is. */
function Amount({ amount, largest }: Pick<StatementFigure, 'amount'> & { largest: number }) {
  const { width, fontScale } = useWindowDimensions();
  const figures = amount ? Formatter.currency(amount.value, amount.currency) : '';
  const room = (width - BESIDE) / Math.min(fontScale, MOST_ENLARGED);
  return (
    <TextView
      semiBold
      lines={1}
      size={fittingSize(figures, room, largest)}
      color={Colors.mineShaft}
      text={figures}
      maxFontSizeMultiplier={MOST_ENLARGED}
    />
  );
}

/** The debt, said once and only to be read. Alone, an amount is as large as it is important. */
export const StatementBox = ({ children, figures, isWarningMessageVisible, styleContainer }: Props) => (
  <View style={[styles.box, styleContainer]}>
    <Title text={getText('paymentCreditCard.informationStatement')} />
    {children}
    <View style={styles.figures}>
      {figures.map(({ label, amount }) => (
        <View key={label} accessible style={styles.figure}>
          <SecondLine text={label} />
          <Amount
            amount={amount}
            largest={figures.length > 1 ? FontSizes.fontBigMedium : FontSizes.thirtyTwo}
          />
        </View>
      ))}
    </View>
    {isWarningMessageVisible ? (
      <SecondLine text={getText('paymentCreditCard.consumptionTaxDollars')} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  figure: {
    flexGrow: 1,
    minWidth: 130,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
