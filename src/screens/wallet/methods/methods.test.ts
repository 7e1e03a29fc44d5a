import type { ModoCard, ModoInstallmentPlan, ModoQrDetails } from '@/services/ModoService.types';

import { type PaymentMethodOption, paymentMethodsOf } from './paymentMethodsOf';
import { onlyPlan, plansFor, quotaLine } from './plans';

const cardOf = (card_id: string, card_type: ModoCard['card_type']): ModoCard => ({
  card_id,
  card_type,
  bin: '451766',
  last_digits: card_id,
  card_brand: 'gold',
  expiry: '08/30',
});
const cards = [cardOf('1111', 'CREDIT'), cardOf('2222', 'DEBIT'), cardOf('3333', 'CREDIT')];
const accounts = [{ cbu_hash: 'mine' }];
const bankCard = (digits: string) => ({
  cardType: 'DEBIT_CARD' as const,
  cardNumber: `451766000000${digits}`,
  expirationDate: '',
});
const offer = (...ids: string[]): ModoQrDetails => ({
  status: 'CLOSED',
  merchant_name: 'Kiosco',
  merchant_logo: '',
  currency: 'ARS',
  total_amount: 1000,
  supported_payment_methods: ids.map((id) =>
    /\d/.test(id) ? { type: 'CARD', id } : { type: 'ACCOUNT', cbu_hash: id },
  ),
});

const written = ({ kind, id, active, linkPaymentMethod }: PaymentMethodOption) =>
  linkPaymentMethod ? 'link' : `${active ? '' : '-'}${kind}${id}`;

test.each([
  [offer('mine', '1111', '2222'), [], ['DEBIT2222', 'CREDIT1111', 'ACCOUNT', '-CREDIT3333']],
  [offer('3333', '9999', 'theirs'), [], ['CREDIT3333', '-CREDIT1111', '-DEBIT2222', '-ACCOUNT']],
  [
    offer('2222'),
    [bankCard('2222'), bankCard('5555')],
    ['DEBIT2222', '-CREDIT1111', '-CREDIT3333', '-ACCOUNT', 'link'],
  ],
])('the methods that the shop takes come first: case %#', (details, bankCards, expected) => {
  expect(paymentMethodsOf(details, { cards, accounts }, bankCards).map(written)).toEqual(expected);
});

test('a customer who has linked nothing has no payment methods', () => {
  expect(paymentMethodsOf(offer('1111'), {}, [bankCard('1111')])).toEqual([]);
});

const plan = (card_id: string, quantity: number, total_amount: number): ModoInstallmentPlan => ({
  card_id,
  installments: { quantity, amount: total_amount / quantity, real_quantity: quantity },
  total_amount,
  total_financial_cost: 0,
  annual_nominal_rate: 0,
});
const option = (kind: PaymentMethodOption['kind'], id: string): PaymentMethodOption => ({
  kind,
  id,
  active: true,
});

test.each([
  ['a card without plans pays in one installment', option('CREDIT', '1111'), [], '1 X $ 1.000,00'],
  ['the only plan of a card is chosen', option('CREDIT', '1111'), [plan('1111', 3, 1200)], '3 X $ 400,00'],
  ['a plan of another card is ignored', option('CREDIT', '3333'), [plan('1111', 3, 1200)], '1 X $ 1.000,00'],
  ['the account pays without installments', option('ACCOUNT', ''), [plan('1111', 3, 1200)], undefined],
  [
    'a card with two installment plans leaves the choice to the customer',
    option('CREDIT', '1111'),
    [plan('1111', 1, 1000), plan('1111', 3, 1200)],
    undefined,
  ],
])('%s', (_, method, installmentFinancing, expected) => {
  const only = onlyPlan(method, { ...offer(), installmentFinancing });
  expect(only && quotaLine(only)).toBe(expected);
});

test('each card has its own plans', () => {
  const installmentFinancing = [plan('1111', 1, 1000), plan('3333', 3, 1200), plan('', 6, 1300)];
  const own = plansFor(option('CREDIT', '3333'), { ...offer(), installmentFinancing });
  expect(own.map(({ total_amount }) => total_amount)).toEqual([1200, 1300]);
});
