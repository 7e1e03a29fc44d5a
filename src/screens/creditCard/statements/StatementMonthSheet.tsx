import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomModalMultiple, Heading, SecondLine, TextView, Title, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { CardStatement } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { CollapsibleSection } from './CollapsibleSection';
import { monthOf } from './monthOf';

type Props = {
  statement: CardStatement;
  visible: boolean;
  onClose: () => void;
  onShowStatement: () => void;
  /** The list of the month's payments. */
  children: ReactNode;
};

/** The sheet about one month: the amount, the statement's document and the payments. */
export const StatementMonthSheet = ({ statement, visible, onClose, onShowStatement, children }: Props) => (
  <BottomModalMultiple
    showGreyHeader={false}
    visible={visible}
    onClose={onClose}
    testID="StatementMonthSheet"
  >
    <View style={styles.head}>
      <View style={styles.words}>
        <SecondLine text={getText('creditCardStatements.resume')} />
        <Title text={`${getText('creditCardStatements.monthOf')} ${monthOf(statement)}`} />
        <Heading text={`ARS ${Formatter.currency(statement.amount, '')}`} />
      </View>
      <Touchable
        onPress={onShowStatement}
        style={styles.document}
        testID="StatementMonthSheet.buttonDocument"
      >
        <Zivu name="receipt" size={32} color={Colors.dodgerBlue} />
        <TextView
          medium
          align="center"
          size={FontSizes.fontMin}
          color={Colors.dodgerBlue}
          text={getText('creditCardStatements.seeCardStatement')}
        />
      </Touchable>
    </View>
    <CollapsibleSection title={getText('creditCardStatements.yourPayments')}>{children}</CollapsibleSection>
  </BottomModalMultiple>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, paddingTop: 24 },
  words: { flex: 1 },
  document: { maxWidth: 128, alignItems: 'center', gap: 4 },
});
