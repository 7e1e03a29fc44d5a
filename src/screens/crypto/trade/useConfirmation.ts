import { useNavigation } from '@react-navigation/native';

import { CurrenciesISOData } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { Analytics } from '@/services/Analytics';
import type { CryptoConfirmation, Decimal } from '@/services/CryptoService.types';
import Formatter from '@/utils/Formatter';

import type { CoinParams, CryptoNavigation } from '../CryptoStackParams';
import { showCryptoExchangeDoneScreen } from '../done/showCryptoExchangeDoneScreen';
import { handleCreateReceipt } from '../handleCreateReceipt';
import { tellServiceFailure } from '../tellServiceFailure';
import { operations } from './operations';
import { orderSender } from './orderSender';
import type { PreparedOrder } from './PreparedOrder';
import { useManageOrderErrors } from './useManageOrderErrors';

type Coin = Pick<CoinParams, 'symbol' | 'currencyName'>;

/** Returns the function that opens the confirmation of a prepared order. The price can't change any more. */
export function useConfirmation(kind: keyof typeof operations, { symbol, currencyName }: Coin) {
  const navigation = useNavigation<CryptoNavigation>();
  const { manageOrderErrors } = useManageOrderErrors();
  const isBuying = kind === 'BUY';
  const { name, doneText, event, confirm } = operations[kind];
  const { precision, isoName } = CurrenciesISOData[symbol];
  // Rounds down: the real amount is never less than the one shown.
  const cut = (amount: Decimal) => Formatter.round(Number(amount), precision);
  const inCoins = (amount: Decimal) => Formatter.currencyWithSpace(cut(amount), symbol, precision);
  const inPesos = (amount: Decimal) => Formatter.currencyWithSpace(amount, 'ARS');

  function showDone({ creditAmount = 0, debitAmount, transactionId, rate }: CryptoConfirmation) {
    Analytics.track({
      ...event,
      param: {
        transactionId,
        Symbol: symbol,
        creditAmount: Number(creditAmount),
        creditSymbol: isBuying ? isoName : 'ARS',
        debitAmount: Number(debitAmount),
        debitSymbol: isBuying ? 'ARS' : isoName,
        rate: Number(rate),
      },
    });
    showCryptoExchangeDoneScreen(navigation, {
      headerTitle: getText('crypto.done.header'),
      bodyTitle: getText('crypto.done.title', { operationType: name.toLowerCase() }),
      footerTitle: getText(doneText),
      footerSubTitle: currencyName,
      amount: isBuying
        ? Formatter.currency(cut(creditAmount), '', precision)
        : Formatter.currency(creditAmount, ''),
      symbol: isBuying ? symbol : '$',
      onCreateReceipt: () => handleCreateReceipt(transactionId),
    });
  }

  return function showConfirmation({ id, rate, coins, pesos }: PreparedOrder) {
    const coinSide = { symbol, amount: coins };
    const pesoSide = { symbol: 'ARS', amount: pesos } as const;
    const [debit, credit] = isBuying ? [pesoSide, coinSide] : [coinSide, pesoSide];
    const order = orderOnce({
      send: orderSender(confirm),
      onRefused: (error) => tellServiceFailure(error, manageOrderErrors),
      onAccepted: (answer) => answer && showDone({ rate, ...answer }),
    });
    const [coinText, pesoText] = [inCoins(coins), inPesos(pesos)];
    const price = isBuying ? [inPesos(rate), `${symbol} 1`] : [`${symbol} 1`, inPesos(rate)];
    navigation.navigate('CryptoExchangeConfirmScreen', {
      title: getText('confirm'),
      headerLabel: name,
      headerTitle: coinText,
      confirmDetails: [
        { label: getText('crypto.confirmation.date'), value: Formatter.dateNow() },
        {
          label: getText('crypto.confirmation.rate'),
          // A long line only wraps at the equals sign.
          value: price.map((side) => side.replace(' ', '\u00a0')).join(' = '),
        },
        { label: getText('crypto.confirmation.debit'), value: isBuying ? pesoText : coinText },
        { label: getText('crypto.confirmation.credit'), value: isBuying ? coinText : pesoText },
      ],
      onContinue: () => order({ id, debit, credit }),
    });
  };
}
