import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Figures, SecondLine, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { CardAmount } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';

export type StatementFigure = { label: string; amount: CardAmount | undefined };

type Props = {
  /** An explanation above the amounts. */
  children?: ReactNode;
  figures: readonly StatementFigure[];
  isWarningMessageVisible: boolean;
  styleContainer?: StyleProp<ViewStyle>;
};

/** The amounts of a statement. A single amount is shown larger than several. */
export const StatementBox = ({ children, figures, isWarningMessageVisible, styleContainer }: Props) => (
  <View style={[styles.box, styleContainer]}>
    <Title text={getText('paymentCreditCard.informationStatement')} />
    {children}
    <View style={styles.figures}>
      {figures.map(({ label, amount }) => (
        <View key={label} accessible style={styles.figure}>
          <SecondLine text={label} />
          <Figures
            semiBold
            size={figures.length > 1 ? FontSizes.fontBigMedium : FontSizes.thirtyTwo}
            color={Colors.mineShaft}
            text={amount ? Formatter.currency(amount.value, amount.currency) : ''}
            beside={96}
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
  box: { ...frame, alignSelf: 'stretch', gap: 4, padding: 16, backgroundColor: Colors.white },
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginVertical: 8 },
  figure: {
    flexGrow: 1,
    minWidth: 130,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
