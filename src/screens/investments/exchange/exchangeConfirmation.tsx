import { SecondLine } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import { showInvestmentDone } from '@/navigation/investments/showInvestmentDone';
import { Analytics } from '@/services/Analytics';
import { alertWrongCode } from '@/store/alertWrongCode';
import SessionStore from '@/store/SessionStore';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import type { Exchange } from './Exchange';
import { ExchangeHeader } from './ExchangeHeader';
import { exchangeDetails } from './exchangeDetails';
import { exchangeSender } from './exchangeSender';
import { showExchangeError } from './showExchangeError';
import { showExchangeTicket } from './showExchangeTicket';

function track({ amounts, terms: { isPurchase } }: Exchange) {
  const [pesos, dollars] = isPurchase ? [amounts.debit, amounts.credit] : [amounts.credit, amounts.debit];
  Analytics.track({
    ...Events.ACCION_OPERACION_DE_CAMBIO,
    param: {
      purchase_transaction: isPurchase,
      exchange_date: Formatter.date(bankToday()),
      amount_ars: pesos,
      amount_usd: dollars,
    },
  });
}

function showDone(exchange: Exchange) {
  const doneAt = Formatter.dateNowUtc().toISOString();
  const { isPurchase } = exchange.terms;
  const side = isPurchase ? 'buy' : 'sell';
  showInvestmentDone({
    title: getText(`coinTransactions.doneScreen.${side}.title`),
    subtitle: getText(`coinTransactions.doneScreen.${side}.subtitle`),
    footerTitle: getText(`coinTransactions.doneScreen.${side}.footerTitle`),
    footerSubtitle: getText(`coinTransactions.doneScreen.${side}.footerSubtitle`),
    amount: exchange.amounts.credit,
    amountSign: isPurchase ? 'USD' : '$',
    event: Events.MEP.CSAT_COMPRAR_MEP,
    onShareReceipt: (waitFor) => void showExchangeTicket(exchange, doneAt, waitFor),
    other: { name: 'GenericStack', params: { screen: 'CoinsTransactionsScreen' } },
  });
}

/** Returns the confirmation of an exchange. The page, the order and the receipt all use the same prices. */
export function exchangeConfirmation(
  exchange: Exchange,
  title: string,
  goBack: () => void,
): ConfirmScreenParams {
  const send = exchangeSender();
  return {
    title,
    hasConfirmCheckbox: true,
    dataScreen: {
      header: <ExchangeHeader {...exchange} />,
      details: exchangeDetails(exchange),
      footer: (
        <>
          <SecondLine align="center" text={getText('coinTransactions.seuo')} />
          <SecondLine align="center" text={SessionStore.help.coinTransactions?.legalText} />
        </>
      ),
      handleError: false,
      ...bankOperation({
        send: (secondFactor) => send({ ...exchange, secondFactor }),
        isWanted: send.isWanted,
        onRefused: (error) => showExchangeError(error, goBack),
        onWrongCode: alertWrongCode,
        onAccepted() {
          track(exchange);
          showDone(exchange);
        },
      }),
    },
  };
}
