import { orderSender } from '@/screens/crypto/trade/orderSender';
import { fundSender } from '@/screens/fci/order/fundSender';
import { constitution } from '@/screens/fixedTerms/confirm/constitution';
import { fromDebit, termsOf } from '@/screens/investments/exchange/exchangeAmounts';
import { exchangeSender } from '@/screens/investments/exchange/exchangeSender';
import { purchaseSender, saleSender } from '@/screens/investments/trade/tradeSender';
import { CryptoService } from '@/services/CryptoService';
import { DollarMepService } from '@/services/DollarMepService';
import { ExchangeService } from '@/services/ExchangeService';
import { FciService } from '@/services/FciService';
import { FixedTermService } from '@/services/FixedTermService';
import SessionStore from '@/store/SessionStore';
import { formatAccountsList } from '@/utils/formatAccount';
import { roundAmount } from '@/utils/roundAmount';
import { timeout } from '@/utils/wait';

import { confirmation, finished, kind } from './confirmation';
import type { Me } from './Kind';

async function fundDraft() {
  const { account } = await FciService.getTenure();
  return {
    account: { operation: 0 as const, ...account },
    cuil: SessionStore.user.dni,
    fciSpecie: '14296',
    currency: 'ARS',
    amount: 2000,
    shareCount: 1,
    sharePrice: 1,
  };
}

const fundOrder = (order: 'subscription' | 'rescue', prepare: (me: Me) => ReturnType<typeof fundDraft>) =>
  kind({
    path: new RegExp(`/fci/${order}$`),
    prepare,
    open: (me, draft) =>
      confirmation(me, {
        send: fundSender(order),
        orderOf: (tokenValidate) => ({ ...draft, tokenValidate }),
      }),
  });

const exchange = (from: 'ARS' | 'USD', to: 'ARS' | 'USD', amount: number) =>
  kind({
    path: /\/exchanges$/,
    async prepare({ accounts }) {
      const terms = termsOf(await ExchangeService.getCurrencies([...accounts]), from, to);
      const known = formatAccountsList(accounts);
      const [origin, destination] = [from, to].map((each) => known.find(({ currency }) => currency === each));
      if (!terms || !origin || !destination) throw new Error('The customer can exchange nothing');
      return { origin, destination, terms, amounts: fromDebit(amount, terms) };
    },
    open: (me, draft) =>
      confirmation(me, {
        send: exchangeSender(),
        orderOf: (secondFactor) => ({ ...draft, secondFactor }),
      }),
  });

export const investments = {
  'fixed term': kind({
    path: /\/fixed-term$/,
    async prepare() {
      const [row] = await FixedTermService.multipleSimulate({
        capital: 5000,
        currencyCode: 'ARS',
        term: '30',
      });
      if (!row) throw new Error('The bank offers no deposit');
      return row;
    },
    open: (me, row) => finished(constitution(me.accounts[0], row), (secondFactor) => secondFactor),
  }),

  'fund purchase': fundOrder('subscription', fundDraft),
  'fund sale': fundOrder('rescue', async ({ typeCode }) => {
    const order = await fundDraft();
    await FciService.subscription({ ...order, amount: 10_000, tokenValidate: await typeCode() });
    await timeout(11 * 60_000); // the bank takes ten minutes to settle it
    return order;
  }),

  'dollar purchase': exchange('ARS', 'USD', 20_000),
  'dollar sale': exchange('USD', 'ARS', 20),

  'purchase of dollars through bonds': kind({
    path: /\/dolar-mep\/buy-dollars$/,
    async open(me) {
      const { price: rate } = await DollarMepService.getPurchasePrice();
      return confirmation(me, {
        send: purchaseSender(),
        orderOf: (tokenValidate) => ({ tokenValidate, debitAmount: 50_000, rate, term: 'SPOT' as const }),
      });
    },
  }),
  'sale of dollars through bonds': kind({
    path: /\/dolar-mep\/sell-dollars$/,
    async open(me) {
      const { price: rate } = await DollarMepService.getSalePrice();
      return confirmation(me, {
        send: saleSender(),
        orderOf: (secondFactor) => ({ secondFactor, dollars: 20, pesos: roundAmount(20 * rate), rate }),
      });
    },
  }),

  // The price of a coin is valid for half a minute, so each confirmation asks for its own.
  'coin purchase': kind({
    path: /\/crypto\/confirm-purchase-order\/[\w-]+$/,
    withSecondFactor: false,
    async open(me) {
      const { id, arsDebitAmount: amount } = await CryptoService.preparePurchaseOrder({
        symbol: 'USDC',
        arsAmount: 5000,
      });
      return confirmation(me, {
        send: orderSender(CryptoService.confirmPurchaseOrder),
        orderOf: () => ({ id, amount, from: 'ARS' as const, to: 'USDC' as const }),
      });
    },
  }),
  'coin sale': kind({
    path: /\/crypto\/confirm-sale-order\/[\w-]+$/,
    withSecondFactor: false,
    async open(me) {
      const { id, cryptoDebitAmount: amount } = await CryptoService.prepareSaleOrder({
        symbol: 'USDC',
        amount: 5,
      });
      return confirmation(me, {
        send: orderSender(CryptoService.confirmSaleOrder),
        orderOf: () => ({ id, amount, from: 'USDC' as const, to: 'ARS' as const }),
      });
    },
  }),
};
