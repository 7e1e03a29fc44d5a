import { useNavigation } from '@react-navigation/native';

import { CurrenciesISOData } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { Analytics } from '@/services/Analytics';
import type { CryptoConfirmation, Decimal } from '@/services/CryptoService.types';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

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
  const [from, to] = isBuying ? (['ARS', symbol] as const) : ([symbol, 'ARS'] as const);
  const [paid, received] = [CurrenciesISOData[from], CurrenciesISOData[to]];
  const writePaid = (amount: Decimal) => writeKnown(amount, `${from} `, paid.precision);
  /** Rounds down: the real amount is never less than the one shown. */
  const writeReceived = (amount: Decimal | undefined, unit = `${to} `) =>
    writeKnown(Formatter.round(Number(amount), received.precision), unit, received.precision);

  function showDone({ creditAmount, debitAmount, transactionId, rate }: CryptoConfirmation) {
    Analytics.track({
      ...event,
      param: {
        transactionId,
        Symbol: symbol,
        creditAmount: Number(creditAmount),
        creditSymbol: received.isoName,
        debitAmount: Number(debitAmount),
        debitSymbol: paid.isoName,
        rate: Number(rate),
      },
    });
    showCryptoExchangeDoneScreen(navigation, {
      headerTitle: getText('crypto.done.header'),
      bodyTitle: getText('crypto.done.title', { operationType: name.toLowerCase() }),
      footerTitle: getText(doneText),
      footerSubTitle: currencyName,
      amount: writeReceived(creditAmount, ''),
      symbol: received.symbol,
      onCreateReceipt: () => handleCreateReceipt(transactionId),
    });
  }

  return function showConfirmation({ id, rate, debitAmount, creditAmount }: PreparedOrder) {
    const order = orderOnce({
      send: orderSender(confirm),
      onRefused: (error) => tellServiceFailure(error, manageOrderErrors),
      onAccepted: (answer) => answer && showDone({ rate, ...answer }),
    });
    const [debit, credit] = [writePaid(debitAmount), writeReceived(creditAmount)];
    const [coin, pesos] = [`${symbol} 1`, writeKnown(rate, 'ARS ')];
    navigation.navigate('CryptoExchangeConfirmScreen', {
      title: getText('confirm'),
      headerLabel: name,
      headerTitle: isBuying ? credit : debit,
      confirmDetails: [
        { label: getText('crypto.confirmation.date'), value: Formatter.date(bankToday()) },
        {
          label: getText('crypto.confirmation.rate'),
          // A long line only wraps at the equals sign.
          value: (isBuying ? [pesos, coin] : [coin, pesos])
            .map((side) => side.replace(' ', '\u00a0'))
            .join(' = '),
        },
        { label: getText('crypto.confirmation.debit'), value: debit },
        { label: getText('crypto.confirmation.credit'), value: credit },
      ],
      onContinue: () => order({ id, amount: debitAmount, from, to }),
    });
  };
}
