import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BodyText, MyButton, TextView, Title } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CryptoQuote, Decimal } from '@/services/CryptoService.types';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

import type { CoinParams, CryptoNavigation } from '../CryptoStackParams';
import { convertCurrencyTo } from '../convertCurrencyTo';

type Props = { coin: CoinParams; quote: CryptoQuote | undefined };

const { INTENCION_COMPRA_CRIPTO, INTENCION_VENTA_CRIPTO } = Events.CRYPTO;

/** What the customer holds of a coin, and the buttons to trade it, each with its price. */
export function CoinBalanceHeader({ coin, quote }: Props) {
  const navigation = useNavigation<CryptoNavigation>();
  const mask = useAmountMask();
  const { fontScale } = useWindowDimensions();
  const { symbol, currencyName, amount } = coin;
  const holding = Number(amount) > 0 ? Formatter.currencyWithSpace(amount, symbol, 9) : `${symbol} 0,00`;
  const isUnknown = amount === undefined;

  function trade(screen: 'CryptoBuyScreen' | 'CryptoSellScreen', rate: Decimal) {
    const isBuying = screen === 'CryptoBuyScreen';
    const event = isBuying ? INTENCION_COMPRA_CRIPTO : INTENCION_VENTA_CRIPTO;
    Analytics.track({ ...event, param: { Symbol: symbol } });
    const title = `${getText(isBuying ? 'crypto.coin.buy' : 'crypto.coin.sell')} ${currencyName}`;
    navigation.navigate(screen, { title, currencyName, rate, symbol, amount });
  }

  const sides = [
    { label: getText('crypto.coin.buy'), rate: quote?.purchaseRate, screen: 'CryptoBuyScreen', name: 'Buy' },
    { label: getText('crypto.coin.sell'), rate: quote?.saleRate, screen: 'CryptoSellScreen', name: 'Sell' },
  ] as const;
  return (
    <View style={styles.header}>
      <Title
        align="center"
        color={Colors.white}
        text={getText('crypto.coin.balance', { title: currencyName })}
      />
      <TextView
        bold
        align="center"
        size={FontSizes.fontTitle}
        color={Colors.white}
        text={mask(isUnknown ? '-' : holding)}
      />
      <BodyText
        align="center"
        color={Colors.white}
        text={quote ? `~ ARS ${mask(writeKnown(convertCurrencyTo(amount, quote.saleRate), ''))}` : ''}
      />
      <View style={styles.trade}>
        {sides.map(({ label, rate, screen, name }) => (
          <View key={screen} style={[styles.side, { flexBasis: 120 * fontScale }]}>
            <BodyText align="center" font="medium" color={Colors.white} text={writeKnown(rate, '$ ')} />
            <MyButton
              label={label}
              backgroundColor={Colors.white}
              fontColor={Colors.greenGoal2}
              disabled={!(Number(rate) > 0) || (isUnknown && name === 'Sell')}
              onPressButton={() => rate && trade(screen, rate)}
              styles={styles.button}
              testID={`CurrencyHomeScreen.button${name}`}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  trade: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    gap: 12,
    width: '90%',
    marginTop: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(7, 18, 61, 0.2)',
  },
  side: { flexGrow: 1, gap: 8 },
  button: { minWidth: 0, marginTop: 0 },
});
