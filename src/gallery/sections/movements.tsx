import { ScrollView, StyleSheet, View } from 'react-native';

import { MovementsListHeader } from '@/components/accounts/MovementsListHeader';
import { MovementsItem } from '@/components/older/MovementsItem';
import { MovementRow } from '@/screens/accounts/movements/MovementRow';
import { MovementRowSkeleton } from '@/screens/accounts/movements/MovementRowSkeleton';
import type { Movement } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';

const movement = (
  description: string,
  reference: string,
  amount: number,
  didi: Movement['didi'] = '',
): Movement => ({
  date: '2026-11-12',
  operationDate: '2026-11-12',
  transactionNum: description,
  movementCode: '',
  description,
  reference,
  amount,
  balance: 0,
  didi,
  categoryTitle: '',
});

const movements = [
  movement('TRANSFERENCIA RECIBIDA', 'Cliente Demo', 85_000, 'incomingTransfer'),
  movement('Supermercado', 'Compra con débito', -48_730.5, 'shopping'),
  movement(
    'Un comercio cuyo nombre no termina nunca',
    'Y lo que allí se compró, con todo detalle',
    -1_234_567.89,
  ),
  movement('Ajuste', '', 0),
];
const account = { symbol: '$' };

export default function Section() {
  return (
    <ScrollView style={styles.page}>
      <MovementsListHeader />
      {movements.map((item) => (
        <MovementRow key={item.description} item={item} account={account} />
      ))}
      <MovementsListHeader loading customBackgroundColor={Colors.newBackgroundGrey} />
      <MovementRowSkeleton />
      <View style={styles.apart}>
        {movements.map((item) => (
          <MovementsItem key={item.description} item={item} account={account} />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.white }, apart: { paddingTop: 24 } });
