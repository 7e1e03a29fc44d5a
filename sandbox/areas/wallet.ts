import { randomBytes, randomUUID } from 'node:crypto';

import type { EnumErrorCode } from '../../src/constants/EnumWallet.ts';
import type {
  ModoCard,
  ModoPaymentRequest,
  ModoPaymentResult,
  ModoPhoneValidation,
  ModoQrDetails,
  ModoUser,
} from '../../src/services/ModoService.types.ts';
import { debitCardInUse, shortExpiry } from '../cards/DebitCard.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Call } from '../frame/Call.ts';
import type { Customer } from '../frame/Customer.ts';
import { timeOf } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { fromCents, toCents, written } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { shopOf } from '../shops.ts';
import { creditCards } from './creditCards.ts';
import { debitCards } from './debitCards.ts';

const SMALLEST = 100;
const LARGEST = 200_000_000;
/** How often a pending code or payment is asked for before it is there. */
const SLOW = 2;

type Payment = ModoPaymentResult & { checks: number };
type Wallet = {
  accessToken: string;
  cards: ModoCard[];
  verificationId?: string;
  payments: Payment[];
  usedCodes: Set<string>;
  questions: Map<string, number>;
};

const BASE = 'api/v1/modo';

/** The interbank wallet, which pays merchants by their codes. */
export const wallet = area<PerCustomer<Wallet>>({
  start: perCustomer((customer, bank) => ({
    accessToken: randomBytes(24).toString('base64url'),
    cards: [debitCardOf(bank, customer)],
    ...(customer.username === 'amigo' && { verificationId: randomUUID() }),
    payments: [],
    usedCodes: new Set(),
    questions: new Map(),
  })),
  routes: {
    [`GET ${BASE}/user`]: ({ bank, customer }, of): ModoUser => {
      const mine = of(customer);
      followDebitCard(bank, customer, mine);
      if (mine.verificationId) bank.codes.send(customer.username, 'SMS', 'Tu código para la billetera');
      return userOf(customer, mine);
    },
    [`POST ${BASE}/user/validate`]: (call, of): ModoUser => {
      const mine = of(call.customer);
      const { verificationId, verificationCode } = call.body<ModoPhoneValidation>();
      if (verificationId !== mine.verificationId) throw failed('GENERIC_ERROR');
      call.bank.codes.check(call.customer.username, 'SMS', verificationCode, 'wallet');
      delete mine.verificationId;
      return userOf(call.customer, mine);
    },
    [`POST ${BASE}/user/validate/refresh`]: (call, of) => {
      const { verificationId } = call.body<ModoPhoneValidation>();
      if (verificationId !== of(call.customer).verificationId) throw failed('GENERIC_ERROR');
      call.bank.codes.send(call.customer.username, 'SMS', 'Tu código para la billetera');
    },

    [`POST ${BASE}/qr`]: (call, of): ModoQrDetails => {
      const mine = signedIn(call, of(call.customer));
      const { qr = '' } = call.body<{ qr: string }>();
      const { name, icon, amount, status } = merchantOf(qr);
      if (mine.usedCodes.has(qr)) throw failed('QR_ALREADY_PROCESSED');
      const asked = (mine.questions.get(qr) ?? 0) + 1;
      mine.questions.set(qr, asked);
      const isWaiting = status === 'PENDING' && asked <= SLOW;
      return {
        status: isWaiting || status === 'UNSUPPORTED' ? status : amount ? 'CLOSED' : 'OPEN',
        merchant_name: name,
        merchant_logo: call.picture('logo', icon),
        ...(amount && { total_amount: amount }),
        currency: 'ARS',
        supported_payment_methods: [
          ...mine.cards.map(({ card_id }) => ({ type: 'CARD' as const, id: card_id })),
          { type: 'ACCOUNT', cbu_hash: hashOf(call.customer) },
        ],
        ...(amount && { installmentFinancing: plansOf(mine, amount) }),
      };
    },

    [`POST ${BASE}/create/payment`]: (call, of): ModoPaymentResult => {
      const mine = signedIn(call, of(call.customer));
      const { qr = '', payment_method, total_amount } = call.body<ModoPaymentRequest>();
      const { name, amount = Number(total_amount) } = merchantOf(qr);
      if (mine.usedCodes.has(qr)) throw failed('QR_ALREADY_PROCESSED');
      if (!(amount >= SMALLEST / 100)) throw failed('MINIMUM_AMOUNT_ERROR');
      if (toCents(amount) > LARGEST) throw failed('PAYMENT_DAILY_LIMIT_EXCEEDED');
      const error = charge(call, mine, toCents(amount), name, payment_method);
      const payment: Payment = {
        status: error ? 'REJECTED' : 'PENDING',
        ...(error && { operation_error: error }),
        bank_payment_id: randomUUID(),
        merchant_name: name,
        total_amount: amount,
        currency: 'ARS',
        payment_method: { type: payment_method?.type ?? '' },
        created_at: writtenTime(call.bank.clock.now()),
        operation_code: randomBytes(4).toString('hex').toUpperCase(),
        reference_id: randomUUID(),
        checks: 0,
      };
      if (!error) mine.payments.unshift(payment);
      if (!error && merchantOf(qr).amount) mine.usedCodes.add(qr);
      return shown(payment);
    },
    [`POST ${BASE}/payment/detail`]: (call, of): ModoPaymentResult => {
      const mine = signedIn(call, of(call.customer));
      const { bankPaymentId } = call.body<{ bankPaymentId: string }>();
      const payment = mine.payments.find(({ bank_payment_id }) => bank_payment_id === bankPaymentId);
      if (!payment) throw failed('TRANSACTION_ERROR');
      payment.checks += 1;
      if (payment.checks >= SLOW) payment.status = 'APPROVED';
      return shown(payment);
    },
    [`GET ${BASE}/payment/tickets`]: ({ customer }, of) => ({ tickets: of(customer).payments.map(shown) }),
    'POST api/v1/template/api-documentation/MODO_TICKET/ticket': async (call, of) => {
      const { operationCode } = call.body<{ operationCode: string }>();
      const payment = of(call.customer).payments.find(
        ({ operation_code }) => operation_code === operationCode,
      );
      if (!payment) throw new Refusal(404, 'REFERENCE_NOT_EXIST');
      const content = await documentOf({
        title: 'Comprobante de pago con QR',
        rows: [
          ['Pagaste a', payment.merchant_name],
          ['Importe', written(toCents(payment.total_amount))],
          ['Medio de pago', payment.payment_method.type === 'ACCOUNT' ? 'Dinero en cuenta' : 'Tarjeta'],
          ['Fecha', payment.created_at],
          ['Código de operación', payment.operation_code ?? ''],
          ['Titular', `${call.customer.firstName} ${call.customer.lastName}`],
        ],
      });
      return { content };
    },

    [`POST ${BASE}/card/activate`]: (call, of) => {
      const mine = signedIn(call, of(call.customer));
      const { cardNumber } = call.body<{ cardNumber: string }>();
      const card = creditCards
        .of(call.bank)(call.customer)
        .find(({ number }) => number === cardNumber);
      const debitCard = debitCardInUse(debitCards.of(call.bank)(call.customer));
      const isDebit = cardNumber === debitCard.number;
      if (!card && !isDebit) throw failed('DISABLED_CARD');
      const added = card
        ? linked(card.number, card.expirationDate, 'CREDIT', card.segment)
        : debitCardOf(call.bank, call.customer);
      if (!mine.cards.some(({ card_id }) => card_id === added.card_id)) mine.cards.push(added);
    },
    [`POST ${BASE}/card/delete`]: (call, of) => {
      const mine = signedIn(call, of(call.customer));
      const { cardId } = call.body<{ cardId: string }>();
      mine.cards = mine.cards.filter(({ card_id }) => card_id !== cardId);
    },
  },
});

function debitCardOf(bank: Bank, customer: Customer) {
  const card = debitCardInUse(debitCards.of(bank)(customer));
  return linked(card.number, shortExpiry(card), 'DEBIT', 'VISA');
}

/** The card that has taken the place of a linked one is linked in its place. */
function followDebitCard(bank: Bank, customer: Customer, mine: Wallet) {
  const now = debitCardOf(bank, customer);
  mine.cards = mine.cards.map((card) => (card.card_type === 'DEBIT' ? now : card));
}

/** The app reads the wallet's own code in there. */
const failed = (internal_code: EnumErrorCode) =>
  new Refusal(409, 'MODO_ERROR', internal_code, { internal_code });

const linked = (
  number: string,
  expiry: string,
  card_type: ModoCard['card_type'],
  card_brand: string,
): ModoCard => ({
  card_id: `card-${number.slice(0, 4)}-${number.slice(-4)}`,
  card_type,
  bin: number.slice(0, 6),
  last_digits: number.slice(-4),
  card_brand,
  expiry,
});

const hashOf = ({ documentNumber }: Customer) =>
  Buffer.from(`account ${documentNumber}`).toString('base64url');

const userOf = (customer: Customer, { accessToken, cards, verificationId }: Wallet): ModoUser => ({
  accessToken,
  cards,
  accounts: [{ cbu_hash: hashOf(customer) }],
  dni: customer.documentNumber,
  phone_number: `${customer.phone.areaCode}${customer.phone.number}`,
  ...(verificationId && { verification_id: verificationId }),
});

function signedIn(call: Call, mine: Wallet): Wallet {
  const { accessToken } = call.body<{ accessToken: string }>();
  if (accessToken !== mine.accessToken || mine.verificationId) throw failed('GENERIC_ERROR');
  followDebitCard(call.bank, call.customer, mine);
  return mine;
}

function merchantOf(qr: string) {
  const shop = shopOf(qr);
  if (!shop) throw failed('INVALID_QR');
  return shop;
}

/** Three and six payments cost more than one. */
const plansOf = ({ cards }: Wallet, amount: number) =>
  cards
    .filter(({ card_type }) => card_type === 'CREDIT')
    .flatMap(({ card_id }) =>
      [
        [1, 1],
        [3, 1],
        [6, 1.18],
      ].map(([quantity = 1, cost = 1]) => ({
        card_id,
        installments: {
          quantity,
          amount: fromCents(Math.round((toCents(amount) * cost) / quantity)),
          real_quantity: quantity,
        },
        total_amount: fromCents(Math.round(toCents(amount) * cost)),
        total_financial_cost: cost === 1 ? 0 : 118.4,
        annual_nominal_rate: cost === 1 ? 0 : 74,
      })),
    );

/** Takes the money, or tells why it can't be had. */
function charge(
  { bank, customer }: Call,
  { cards }: Wallet,
  amount: number,
  merchant: string,
  method: ModoPaymentRequest['payment_method'] | undefined,
): EnumErrorCode | undefined {
  const card = cards.find(({ card_id }) => card_id === method?.id);
  if (method?.type === 'CARD' && !card) return 'DISABLED_CARD';
  if (card && !/^(?!000)\d{3,4}$/.test(method?.cvv ?? '')) return 'SECURITY_CODE_ERROR';
  if (card?.card_type === 'CREDIT') {
    const credit = creditCards
      .of(bank)(customer)
      .find(({ number }) => number.endsWith(card.last_digits));
    if (credit?.status !== 'APPROVED') return 'NOT_CURRENT_CARD';
    credit.purchases.unshift({
      date: bank.clock.today(),
      ticket: randomBytes(3).toString('hex'),
      establishment: merchant,
      currency: 'ARS',
      amount,
    });
    return undefined;
  }
  const account = bank.ledger.find({ owner: customer.username, currency: 'ARS' });
  if (!card && method?.cbu !== account.cbu) return 'TRANSACTION_ERROR';
  if (account.balance < amount) return 'INSUFFICIENT_FUNDS';
  bank.ledger.move({ amount, from: { account, kind: 'purchase', description: merchant } });
  return undefined;
}

/** "24/12/2026 10:05:09" */
const writtenTime = (date: Date) => {
  const [day = '', time] = timeOf(date).split('T');
  return `${day.split('-').reverse().join('/')} ${time}`;
};

const shown = ({ checks, ...payment }: Payment): ModoPaymentResult => payment;
