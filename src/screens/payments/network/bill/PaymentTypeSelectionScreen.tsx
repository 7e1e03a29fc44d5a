import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, TextView } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { PMCInvoice } from '@/services/PMCService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import type { PaymentsPMCScreenProps } from '../PaymentsPMCStackParams';
import { openBills } from './openBills';
import { PaymentChoice } from './PaymentChoice';

const dueText = ({ due_date }: PMCInvoice) =>
  due_date ? `${getText('payments.duesOn')}${Formatter.date(due_date)}` : undefined;

/** The page that asks which invoice to pay, or offers to pay another amount. */
export function PaymentTypeSelectionScreen({
  navigation,
  route,
}: PaymentsPMCScreenProps<'PaymentTypeSelectionScreen'>) {
  const { organization, invoices } = route.params;

  const { client_id = '' } = invoices[0] ?? {};
  return (
    <ContainerParent testID="PaymentTypeSelectionScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.texts}>
            <TextView
              bold
              accessibilityRole="header"
              color={Colors.mineShaft}
              text={getText('payments.pmc.howUserWantsToPay')}
            />
            <BodyText color={Colors.newGray} text={getText('payments.pmc.paymentTypesTitle')} />
          </View>
          {invoices.map((invoice) => (
            <PaymentChoice
              key={invoice.invoice_id}
              title={getText('payments.pmc.amountInInvoce')}
              amount={
                invoice.amount ? Formatter.currencyWithSpace(invoice.amount, symbolOf(invoice.currency)) : '-'
              }
              text={dueText(invoice)}
              onPress={() => navigation.navigate('ConfirmPaymentScreen', { organization, invoice })}
            />
          ))}
          <PaymentChoice
            title={getText('payments.pmc.differentAmount')}
            text={getText('payments.pmc.selectHowMuchToPay')}
            onPress={() => openBills(navigation, { organization, client_id }, [])}
          />
          <View style={styles.information}>
            <BodyText bold text={getText('payments.pmc.paymentOptionsTitle')} />
            <BodyText text={getText('payments.pmc.paymentOptionsExplanation')} />
          </View>
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  texts: { gap: 4, marginBottom: 12 },
  information: {
    gap: 4,
    marginTop: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
