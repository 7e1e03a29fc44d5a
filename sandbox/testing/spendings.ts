import type { ModoUser } from '../../src/services/ModoService.types.ts';
import type { OpenBank } from './openBank.ts';

/** Path, body and headers of a POST. */
export type Order = [path: string, body: object, headers?: object];
export type Spending = (me: Spender) => Order | Promise<Order>;
type Spender = ReturnType<typeof spender>;

/** Returns what the orders in `spendings` need: a customer's accounts and calls, and the amount in pesos. */
export function spender({ current, customer }: OpenBank, owner: string, amount: number) {
  const accountIn = (currency: 'ARS' | 'USD') => {
    const { cbu, number, subAccount } =
      current()
        .ledger.of(owner)
        .find((each) => each.currency === currency) ?? {};
    return { cbu, accountNumber: number, subOperation: subAccount };
  };
  const call = customer(owner);
  return {
    owner,
    amount,
    call,
    pesos: accountIn('ARS'),
    dollars: accountIn('USD'),
    documentNumber: current().customer({ username: owner }).documentNumber,
    priceOf: async (what: string): Promise<number> =>
      (await call('GET', `investments/dolar-mep/${what}-price`)).price,
  };
}

const exchange = async ({ call, pesos, dollars }: Spender, isPurchase: boolean, amount: number) => {
  const rates = await call('GET', 'exchanges/rate?currency=USD');
  const [debitAccount, creditAccount] = isPurchase ? [pesos, dollars] : [dollars, pesos];
  const rate = rates[isPurchase ? 1 : 0].intuitiveRate;
  return ['exchanges', { amount, rate, debitAccount, creditAccount }] satisfies Order;
};

const fund = async ({ call, pesos, documentNumber }: Spender, amount: number) => {
  const { accountNumber } = await call('GET', `exchanges/dollar-mep/account?number=${pesos.accountNumber}`);
  return { account: { accountNumber }, cuil: documentNumber, fciSpecie: '14296', shareCount: 1, amount };
};

/** Every order that moves money immediately. Each first asks the bank for what it needs, such as a price. */
export const spendings = {
  transfer: ({ pesos, amount }) => [
    'transfer',
    {
      amount,
      concept: 'OTHERS',
      reference: 'Prueba',
      contactNotVisible: false,
      notificationEmails: ['amigo@correo.example'],
      originReference: { reference: pesos.cbu },
      destinationReference: { reference: 'amigo.pesos.lumo' },
    },
  ],
  'buy foreign currency': (me) => exchange(me, true, me.amount),
  'sell foreign currency': (me) => exchange(me, false, Math.ceil(me.amount / 2_000)),
  'buy dollars': async ({ amount, priceOf }) => [
    'investments/dolar-mep/buy-dollars',
    { debitAmount: amount, rate: await priceOf('purchase'), termType: 'SPOT' },
  ],
  'sell dollars': async ({ amount, priceOf }) => [
    'investments/dolar-mep/sell-dollars',
    { amount: Math.ceil(amount / 2_000), rate: await priceOf('sale') },
  ],
  subscription: async (me) => ['fci/subscription', await fund(me, me.amount)],
  rescue: async (me) => ['fci/rescue', await fund(me, me.amount / 4)],
  coins: async ({ call, amount }) => {
    const order = { symbol: 'BTC', arsAmount: amount };
    const { id } = (await call('POST', 'crypto/prepare-purchase-order', order)) ?? {};
    return [`crypto/confirm-purchase-order/${id}`, {}];
  },
  transport: ({ pesos }) => ['sube/card/6061268812345678/amount-load', { ...pesos, amount: 2_000 }],
  phone: ({ pesos }) => [
    'refill/telephony/amount-load',
    { ...pesos, phoneNumber: '1155550142', provider: 'Benteveo', amount: 1_500 },
  ],
  cash: ({ pesos, amount, documentNumber }) => [
    'extractions',
    { amount: Math.ceil(amount), debitAccount: pesos, extractionContact: { documentNumber } },
  ],
  bill: ({ pesos, amount }) => {
    const debt = { clientId: '4455', alternativeAmount: amount, manuallyAdded: true };
    return ['payment/payments', { account: pesos, debt, organization: { code: '105' } }];
  },
  wallet: async ({ call, amount }) => {
    const { accessToken, cards }: ModoUser = await call('GET', 'modo/user');
    const { card_id: id } = cards.find(({ card_type }) => card_type === 'CREDIT') ?? {};
    const payment_method = { id, type: 'CARD', cvv: '1234' };
    return [
      'modo/create/payment',
      { qr: 'lumo-qr:feria', accessToken, total_amount: amount, payment_method },
    ];
  },
  deposit: ({ pesos, amount }) => [
    'fixed-term',
    { account: pesos, capital: amount, term: 30, rate: 29, instruction: 'CREDIT_ALL' },
  ],
} satisfies Record<string, Spending>;
