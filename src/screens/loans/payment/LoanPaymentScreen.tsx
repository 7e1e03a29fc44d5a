import { ScrollView, StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, BorderRadiusCard, ContainerParent, Heading, ListItem2 } from '@/components';
import { EnumLoanType } from '@/constants/EnumLoans';
import { getText } from '@/i18n/getText';
import type { LoanDue } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import { exceeds } from '@/utils/exceeds';
import { writeKnown } from '@/utils/writeKnown';

import type { LoansScreenProps } from '../LoansStackParams';
import { paymentConfirmation } from './paymentConfirmation';
import { useDebt } from './useDebt';

/** Asks what to pay: the next installment, the whole loan or another amount. */
export function LoanPaymentScreen({ navigation, route }: LoansScreenProps<'LoanPaymentScreen'>) {
  const { account } = route.params;
  const { loan, due, spendable } = useDebt(route.params);

  const pay = (amount: number, detail?: { title: string; value: string }) =>
    navigation.navigate(
      'ConfirmScreen',
      paymentConfirmation(navigation, { account, loan, amount, ...(detail && { due: detail }) }),
    );
  const payDue = ({ amount, dueNumber }: LoanDue) =>
    pay(amount, { title: getText('loans.dueNumber'), value: `${dueNumber} / ${loan.duesNumber}` });

  const choice = (amount: number) => {
    // The last installment can cost more than paying off the loan, which the bank would refuse.
    const disabled = amount === 0 || !exceeds(spendable, amount) || exceeds(amount, loan.amountToCancel);
    return {
      chevron: true,
      disabled,
      style: styles.row,
      additionalData: (
        <BodyText color={disabled ? Colors.grayAlto : Colors.greenGoal2} text={writeKnown(amount)} />
      ),
    };
  };
  return (
    <ContainerParent testID="LoanPaymentScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <Heading accessibilityRole="header" text={getText('loans.howToPayTitle')} style={styles.title} />
          {due ? (
            <ListItem2
              {...choice(due.amount)}
              title={getText('loans.parcialPay', { due: due.dueNumber })}
              onPress={() => payDue(due)}
              testID="LoanPaymentScreen.buttonPayPartial"
            />
          ) : null}
          <ListItem2
            {...choice(loan.amountToCancel)}
            title={getText(
              loan.module === EnumLoanType.REFINANCING ? 'refinancing.totalRefinancing' : 'loans.totalLoan',
            )}
            onPress={() => pay(loan.amountToCancel)}
            testID="LoanPaymentScreen.buttonPayTotal"
          />
          <ListItem2
            chevron
            title={getText('payments.anotherAmount')}
            left={
              <View style={styles.tile}>
                <AppPicture name="transferencias" size={24} tintColor={Colors.mineShaft} />
              </View>
            }
            onPress={() => navigation.navigate('OtherAmountScreen', route.params)}
            style={styles.row}
            testID="LoanPaymentScreen.buttonOtherAmount"
          />
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  title: { marginBottom: 4 },
  row: { minHeight: 64, borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
  tile: { padding: 8, borderRadius: 8, backgroundColor: Colors.inputBackgroundGray },
});
