import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, TextView, Touchable, Zivu } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { PMCInvoice } from '@/services/PMCService.types';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

import { openBills } from '../bill/openBills';
import type { PaymentsPMCNavigation } from '../PaymentsPMCStackParams';
import { didiOfCategory } from './popularServices';

/** A card for a due bill. A press leads to its payment. */
export function DebtItem({ debt }: { debt: PMCInvoice }) {
  const navigation = useNavigation<PaymentsPMCNavigation>();
  const { company: organization, amount, currency, due_date } = debt;
  return (
    <Touchable
      onPress={() => openBills(navigation, { ...debt, organization }, [debt])}
      style={styles.card}
      testID={`debtDetailItem-${debt.invoice_id}`}
    >
      <View style={styles.tile}>
        <Zivu name={didiOfCategory(organization.category.name)} size={24} stroke={Colors.mineShaft} />
      </View>
      <BodyText medium text={organization.name} style={styles.name} />
      <View style={styles.amount}>
        <TextView
          bold
          align="right"
          color={Colors.mineShaft}
          text={amount ? Formatter.currencyWithSpace(amount, symbolOf(currency)) : '-'}
        />
        {due_date ? (
          <SecondLine align="right" text={`${getText('payments.duesOn')}${Formatter.date(due_date)}`} />
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.card,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    minHeight: 64,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  tile: {
    width: 36,
    height: 36,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.inputBackgroundGray,
  },
  name: { flexGrow: 1, flexBasis: 96 },
  amount: { flexShrink: 0 },
});
