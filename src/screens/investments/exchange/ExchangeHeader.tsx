import { StyleSheet, View } from 'react-native';

import { BodyText, Figures } from '@/components';
import { getText } from '@/i18n/getText';
import Formatter from '@/utils/Formatter';

import type { Exchange } from './Exchange';

/** The amount in foreign currency, with its cost or proceeds in pesos below. */
export function ExchangeHeader({ origin, destination, amounts, terms }: Exchange) {
  const { isPurchase } = terms;
  const foreign = isPurchase
    ? Formatter.currency(amounts.credit, destination.symbol)
    : Formatter.currency(amounts.debit, origin.symbol);
  const pesos = Formatter.currency(isPurchase ? amounts.debit : amounts.credit, '$');
  return (
    <View style={styles.header}>
      <BodyText
        align="center"
        text={getText(isPurchase ? 'coinTransactions.youAreBuying' : 'coinTransactions.youAreSelling')}
      />
      <Figures bold align="center" text={foreign} />
      <BodyText align="center" text={`${getText('coinTransactions.ARSAmount')}: ${pesos}`} />
    </View>
  );
}

const styles = StyleSheet.create({ header: { paddingVertical: 16 } });
