import { StyleSheet, View } from 'react-native';

import { DetailRow, SecondLine, Separator, TextView, Title } from '@/components';
import { EnumCurrency } from '@/constants/currencies';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import type { PMCCompany, PMCInvoice } from '@/services/PMCService.types';
import { usePayingAccount } from '@/services/usePayingAccount';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';
import { unbroken } from '@/utils/texts';

import { isForeign } from './isForeign';

type Props = { organization: PMCCompany; invoice: PMCInvoice };

/** The company and the amount of a bill, and the balance of the account that pays. */
export function BillSummary({ organization, invoice }: Props) {
  const { amount, client_id, company, currency, due_date } = invoice;
  const { balance } = usePayingAccount(EnumCurrency.ARS);
  function note(): string {
    if (isForeign(invoice)) return getText('payments.pmc.onlyPesos');
    if (!amount) return getText('payments.pmc.noAmount');
    return `${getText('payments.pmc.availableBalance')} ${unbroken(Formatter.currencyWithSpace(balance, EnumCurrency.ARS))}`;
  }
  return (
    <View style={styles.summary}>
      <TextView
        bold
        align="center"
        accessibilityRole="header"
        color={Colors.mineShaft}
        text={organization.name}
      />
      {due_date ? (
        <DetailRow
          title={getText('payments.pmc.availableInvoice')}
          description={`${getText('payments.duesOn')}${Formatter.date(due_date)}`}
        />
      ) : null}
      <View style={styles.card}>
        <Title text={getText('payments.pmc.paymentDetail')} />
        <DetailRow
          title={getText('payments.pmc.amountToPay')}
          description={amount ? Formatter.currencyWithSpace(amount, currency) : '-'}
          descriptionStyle={styles.amount}
        />
        <Separator fullWidth />
        <DetailRow
          title={getText('payments.pmc.company')}
          description={company.name}
          descriptionStyle={styles.bold}
        />
        <Separator fullWidth />
        <DetailRow title={getText('payments.pmc.clientNumber')} description={client_id} />
      </View>
      <SecondLine text={note()} />
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 12, paddingTop: 8 },
  card: { ...frame, padding: 16, backgroundColor: Colors.white },
  bold: { fontFamily: Font.bold },
  amount: { fontFamily: Font.bold, color: Colors.greenGoal2 },
});
