import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { PhoneValidator, RetryLink, SecondLine, Title } from '@/components';
import { QuoteActionButton } from '@/components/accounts/QuoteActionButton';
import { getText } from '@/i18n/getText';
import { useExchangeGate } from '@/navigation/investments/useExchangeGate';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { accountIn } from '@/store/accountIn';
import { Colors } from '@/theme/Colors';
import { formatAccount } from '@/utils/formatAccount';
import { useLoading } from '@/utils/useLoading';

type Props = { account: SavingAccount; accounts: readonly SavingAccount[] };

/** The bank's own dollar prices. The peso account pays for a purchase; a sale takes dollars from this account. */
export function DollarQuote({ account, accounts }: Props) {
  const navigation = useNavigation();
  const { question, canExchange } = useExchangeGate();
  const { loading, waitFor } = useLoading();
  const pesos = accountIn('ARS', accounts);

  async function exchange(paying: SavingAccount, isSelling: boolean) {
    if (!(await canExchange())) return;
    navigation.navigate('GenericStack', {
      screen: 'CoinsTransactionsScreen',
      params: { account: formatAccount(paying), isEuro: false, isSelling },
    });
  }

  return (
    <View style={styles.box}>
      <View>
        <Title align="center" color={Colors.white} text={getText('accountMovements.title')} />
        <SecondLine align="center" color={Colors.white} text={getText('accountMovements.subtitle')} />
      </View>
      <View style={styles.prices}>
        <QuoteActionButton
          price={account.buyRate || '-'}
          action={getText('dolarMep.buy')}
          disabled={!pesos}
          onPress={() => pesos && void exchange(pesos, false)}
          testID="DollarQuote.buy"
        />
        <QuoteActionButton
          price={account.sellRate || '-'}
          action={getText('dolarMep.sell')}
          onPress={() => void exchange(account, true)}
          testID="DollarQuote.sell"
        />
      </View>
      {account.buyRate === '' && !loading ? (
        <RetryLink
          onPress={() => void waitFor(SavingAccountService.loadDetails(account))}
          style={styles.retry}
        />
      ) : null}
      <PhoneValidator {...question} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  retry: { paddingVertical: 12, color: Colors.white },
  prices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 24 },
});
