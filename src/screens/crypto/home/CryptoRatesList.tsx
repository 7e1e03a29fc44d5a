import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { useAmountMask } from '@/store/useAmountMask';
import { writeKnown } from '@/utils/writeKnown';

import type { CryptoNavigation } from '../CryptoStackParams';
import { convertCurrencyTo } from '../convertCurrencyTo';
import { getCryptoData } from '../getCryptoData';
import { CryptoRateRow } from './CryptoRateRow';
import type { Coin } from './splitCoins';

type Props = { rates: readonly Coin[]; testID?: string };

/** A list of coins with their prices and, for those that the customer holds, their value. */
export function CryptoRatesList({ rates, testID }: Props) {
  const navigation = useNavigation<CryptoNavigation>();
  const mask = useAmountMask();

  function open({ symbol, name, rate, amount }: Coin) {
    Analytics.track({ ...Events.CRYPTO.INTENCION_MONEDA_CRIPTO, param: { Symbol: symbol } });
    navigation.navigate('CurrencyHomeScreen', { title: name, symbol, amount, rate, currencyName: name });
  }

  return (
    <View style={styles.list} testID={testID}>
      {rates.map((coin) => {
        const { symbol, name, amount, rate, saleRate } = coin;
        const { tendencyIndicator, percentage } = coin.assetVariation;
        const data = getCryptoData(symbol);
        if (!data) return null;
        const isHeld = amount !== undefined;
        return (
          <CryptoRateRow
            key={symbol}
            didi={data.didi}
            stress={isHeld ? 'value' : 'price'}
            left={{
              title: name,
              subtitle: isHeld ? mask(writeKnown(convertCurrencyTo(amount, saleRate))) : symbol,
            }}
            right={{
              title: writeKnown(rate, '$ '),
              subtitle: percentage === undefined ? '' : `${tendencyIndicator}${percentage}%`,
            }}
            onPress={() => open(coin)}
            testID={`CryptoMainScreen.button${symbol}`}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 8 } });
