import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AccountAmount } from '@/components/accounts/AccountAmount';
import { AccountSelector } from '@/components/accounts/AccountSelector';
import { AccountSelectorModal } from '@/components/accounts/AccountSelectorModal';
import { MepAccountModal } from '@/components/accounts/MepAccountModal';
import { QuoteActionButton } from '@/components/accounts/QuoteActionButton';
import { MyButton } from '@/components/buttons/MyButton';
import { AccountComponent } from '@/components/older/AccountComponent';
import { HomeFooter } from '@/components/older/HomeFooter';
import { SelectedAccount } from '@/components/older/SelectedAccount';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { Colors } from '@/theme/Colors';
import { formatAccount, formatAccountsList } from '@/utils/formatAccount';
import { noop } from '@/utils/noop';

const account = (
  currency: string,
  symbol: string,
  countableBalance: number,
  alias: string,
): SavingAccount => ({
  account: '0123456',
  availableBalance: countableBalance,
  branch: '1',
  cbu: `99400012000301234560${currency === 'ARS' ? '01' : '02'}`,
  company: '1',
  countableBalance,
  currency,
  endDate: '',
  moduleDescription: 'Caja de ahorro',
  operationTypeDescription: 'Caja de ahorro',
  module: 'CA',
  operationType: '1',
  status: 'ACTIVE',
  subAccount: '1',
  token: currency,
  alias,
  name: 'Caja de ahorro',
  numberAccount: '1-0123456/1',
  numberAccountTicket: '1-0123456',
  symbol,
  isInvestAccount: false,
  order: 1,
});
const pesos = account('ARS', '$', 1_284_650.37, 'cliente.demo.lumo');
const dollars = account('USD', 'u$s', 1250.4, '');

export default function Section() {
  const [selecting, setSelecting] = useState(false);
  const [selected, setSelected] = useState(0);
  const [opened, setOpened] = useState(false);

  function select() {
    AppActions.setAccounts({ accounts: [pesos, dollars] });
    setSelecting(true);
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.blue}>
        <AccountAmount amount={1_284_650.37} isoName="ARS" />
        <AccountAmount amount={-987_654_321_012.99} isoName="ARS" />
        <View style={styles.row}>
          <QuoteActionButton price="1.415,00" action="Comprar" onPress={noop} />
          <QuoteActionButton disabled price="1.465,00" action="Vender" onPress={noop} />
        </View>
      </View>
      <AccountSelector accounts={formatAccountsList([pesos, dollars])} />
      <AccountComponent account={pesos} />
      <AccountComponent hidden account={dollars} />
      <SelectedAccount disabledChange account={formatAccount(pesos)} />
      <MyButton label="Elegir una cuenta" onPressButton={select} />
      <MyButton inverted label="Cuenta de inversión abierta" onPressButton={() => setOpened(true)} />
      <HomeFooter />
      <AccountSelectorModal
        visible={selecting}
        selectedAccount={selected}
        onClose={() => setSelecting(false)}
        onPressAccount={(_, index) => setSelected(index)}
      />
      <MepAccountModal
        show={opened}
        mep={{ hasMepAccount: false }}
        title="¡Listo!"
        subtitle="Ya tenés tu cuenta de inversión."
        label="Empezar"
        didi="dollar_mep_cuenta_exitosa"
        onPress={() => setOpened(false)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 16 },
  blue: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.dodgerBlue },
  row: { flexDirection: 'row', gap: 24 },
});
