import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { AppPicture, ListItem2, Score, SecondLine, TextView } from '@/components';
import { isUsdCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useAccountIn } from '@/store/useAccountIn';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';
import { formatAccount } from '@/utils/formatAccount';

/** The balance of an account in foreign currency, and the price of that currency. */
export function ForeignAccountHead({ account }: { account: SavingAccount }) {
  const navigation = useNavigation();
  const mask = useAmountMask();
  const pesos = useAccountIn('ARS');
  const isDollar = isUsdCurrencyCode(account.currency);

  const exchange = (from: SavingAccount | undefined, isSelling: boolean) => () =>
    from &&
    navigation.navigate('GenericStack', {
      screen: 'CoinsTransactionsScreen',
      params: { account: formatAccount(from), isEuro: !isDollar, isSelling },
    });
  const [buy, sell] = [exchange(pesos, false), exchange(account, true)];
  return (
    <View style={styles.head}>
      <View accessible>
        <SecondLine color={Colors.white} text={getText('accountMovements.balance')} />
        <TextView
          semiBold
          size={FontSizes.fontTitle}
          color={Colors.white}
          text={mask(Formatter.currency(Number(account.countableBalance), account.symbol))}
        />
      </View>
      <View style={styles.prices}>
        <Score
          title={getText('dolarMep.purchase')}
          value={account.buyRate ? `$${account.buyRate}` : '-'}
          onPress={buy}
          style={styles.price}
        />
        <Score
          title={getText('dolarMep.sale')}
          value={account.sellRate ? `$${account.sellRate}` : '-'}
          onPress={sell}
          style={styles.price}
        />
      </View>
      <View style={[GlobalStyles.card, styles.actions]}>
        <ListItem2
          chevron
          left={<AppPicture name="deposito_v_2" size={24} />}
          title={getText(isDollar ? 'accountMovements.buyDolars' : 'accountMovements.buyCurrency')}
          onPress={buy}
        />
        <ListItem2
          chevron
          left={<AppPicture name="extraccion_v_2" size={24} />}
          title={getText(isDollar ? 'accountMovements.sellDolars' : 'accountMovements.sellCurrency')}
          onPress={sell}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 16, padding: 16 },
  prices: { flexDirection: 'row', gap: 16 },
  price: { flex: 1 },
  actions: { overflow: 'hidden' },
});
