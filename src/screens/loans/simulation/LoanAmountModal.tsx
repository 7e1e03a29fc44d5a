import { ScrollView, StyleSheet, View } from 'react-native';

import { AmountQuestion, ContainerParent, Heading, MyButton } from '@/components';
import { CloseCross } from '@/components/modals/CloseCross';
import { Glide } from '@/components/modals/Glide';
import { ModalBase } from '@/components/modals/ModalBase';
import { getText } from '@/i18n/getText';

import { amountProblem } from './amountProblem';

type Props = {
  isVisible: boolean;
  inputAmount: number;
  minAmount: number;
  maxAmount: number;
  currency: string;
  onChange: (amount: number) => void;
  /** Called to accept the typed amount. */
  onClose: () => void;
  /** Called to keep the previous amount. */
  onCancel: () => void;
};

/** The page to type the loan's amount. Going back accepts a valid amount, and drops any other. */
export function LoanAmountModal(props: Props) {
  const { isVisible, inputAmount, currency, onChange, onClose, onCancel } = props;
  const problem = amountProblem(inputAmount, props);
  const title = getText('loans.personalLoans');
  return (
    <ModalBase
      visible={isVisible}
      onClose={problem ? onCancel : onClose}
      label={title}
      testID="LoanAmountModal"
    >
      <Glide way="sheet" style={styles.fill}>
        <ContainerParent withPaddingTop>
          <View style={styles.header}>
            <CloseCross onPress={onCancel} testID="LoanAmountModal.close" />
            <Heading
              align="center"
              accessibilityRole="header"
              maxFontSizeMultiplier={1.3}
              text={title}
              style={styles.fill}
            />
            <View style={styles.corner} />
          </View>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <AmountQuestion
              question={getText('loans.howMuchMoney')}
              problem={problem}
              precision={0}
              numberLength={9}
              currency={currency}
              value={inputAmount}
              onChange={onChange}
              testID="LoanAmountModal.amount"
            />
          </ScrollView>
          <View style={styles.foot}>
            <MyButton
              label={getText('continue')}
              disabled={problem !== undefined}
              onPressButton={onClose}
              testID="LoanAmountModal.buttonContinue"
            />
          </View>
        </ContainerParent>
      </Glide>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 16 },
  corner: { width: 24 },
  content: { padding: 16, paddingTop: 40 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
