import { randomBytes, randomUUID } from 'node:crypto';

import type { EnumErrorCode } from '../../src/constants/EnumWallet.ts';
import type {
  ModoCard,
  ModoInstallment,
  ModoInstallmentPlan,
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
import { timeOf, writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { amountOf, fromCents, toCents, written } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { shopOf, shops } from '../shops.ts';
import { charge, type Purchase, refusalOf } from '../wallet/charge.ts';
import { fates } from '../wallet/fates.ts';
import { creditCards } from './creditCards.ts';
import { debitCards } from './debitCards.ts';

const SMALLEST = 100;
const LARGEST = 200_000_000;
/** The number of calls that the wallet answers with "PENDING" before it can read a slow code. */
const SLOW = 2;
/** How long a card payment is pending, in seconds. */
const SECONDS = 3;

type Payment = ModoPaymentResult & { qr: string; created_at: string };
type Wallet = {
  accessToken: string;
  cards: ModoCard[];
  verificationId?: string;
  /** The newest first. */
  payments: Payment[];
  questions: Map<string, number>;
};

const BASE = 'api/v1/modo';

/** The wallet that several banks share. It pays merchants by QR code. */
export const wallet = area<PerCustomer<Wallet>>({
  start: perCustomer((customer, bank) => ({
    accessToken: randomBytes(24).toString('base64url'),
    cards: [
      debitCardOf(bank, customer),
      ...(customer.username === 'cliente' ? creditCardsOf(bank, customer) : []),
    ],
    ...(customer.username === 'amigo' && { verificationId: randomUUID() }),
    payments: [],
    questions: new Map(),
  })),
  routes: {
    [`GET ${BASE}/user`]: ({ bank, customer }, of): ModoUser => {
      const mine = of(customer);
      followDebitCard(bank, customer, mine);
      if (mine.verificationId) sendCode(bank, customer);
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
      sendCode(call.bank, call.customer);
    },

    [`POST ${BASE}/qr`]: (call, of): ModoQrDetails => {
      const mine = signedIn(call, of(call.customer));
      const { qr = '' } = call.body<{ qr: string }>();
      const { name, icon, amount, status } = merchantOf(qr, mine);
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
        ...(amount && { installmentFinancing: mine.cards.flatMap((card) => plansOf(card, amount)) }),
      };
    },

    [`POST ${BASE}/create/payment`]: (call, of): ModoPaymentResult => {
      const { bank, customer } = call;
      const mine = signedIn(call, of(customer));
      const { qr = '', payment_method, total_amount, installment } = call.body<ModoPaymentRequest>();
      const shop = merchantOf(qr, mine);
      const pesos = shop.amount ?? amountOf(total_amount);
      if (!(toCents(pesos) >= SMALLEST)) throw failed('MINIMUM_AMOUNT_ERROR');
      if (toCents(pesos) > LARGEST) throw failed('PAYMENT_DAILY_LIMIT_EXCEEDED');
      const card = mine.cards.find(({ card_id }) => card_id === payment_method?.id);
      const plan = card && installment && plansOf(card, pesos).find(isSame(installment));
      if (installment && !plan) throw failed('TRANSACTION_ERROR');
      const purchase: Purchase = {
        merchant: shop.name,
        amount: toCents(plan?.total_amount ?? pesos),
        quantity: installment?.quantity ?? 1,
        card,
      };

      const payment: Payment = {
        qr,
        status: 'PENDING',
        bank_payment_id: randomUUID(),
        merchant_name: shop.name,
        total_amount: fromCents(purchase.amount),
        currency: 'ARS',
        payment_method: { type: payment_method?.type ?? '' },
        created_at: writtenDate(timeOf(bank.clock.now())),
        operation_code: randomBytes(4).toString('hex').toUpperCase(),
        reference_id: randomUUID(),
        ...(installment && { installment }),
      };
      const fate = shop === shops.prueba ? fates[pesos] : undefined;
      /** Decides the payment. Checks the funds once more, since they may be spent by now. */
      const settle = (refusal = refusalOf(bank, customer, purchase)) => {
        if (!refusal) charge(bank, customer, purchase);
        Object.assign(
          payment,
          refusal ? { status: 'REJECTED', operation_error: refusal } : { status: 'APPROVED' },
        );
      };
      const seconds = fate?.seconds ?? (card ? SECONDS : 0);
      const atOnce =
        unlike(bank, customer, payment_method, card) ??
        refusalOf(bank, customer, purchase) ??
        (fate?.seconds ? undefined : fate?.refusal);
      if (atOnce || seconds === 0) settle(atOnce);
      else bank.clock.after(1000 * seconds, () => settle(fate?.refusal));
      mine.payments.unshift(payment);
      return shown(payment);
    },
    [`POST ${BASE}/payment/detail`]: (call, of): ModoPaymentResult => {
      const mine = signedIn(call, of(call.customer));
      const { bankPaymentId } = call.body<{ bankPaymentId: string }>();
      const payment = mine.payments.find(({ bank_payment_id }) => bank_payment_id === bankPaymentId);
      if (!payment) throw failed('TRANSACTION_ERROR');
      return shown(payment);
    },
    [`GET ${BASE}/payment/tickets`]: ({ customer }, of) => ({
      tickets: of(customer).payments.map(shown),
    }),
    'POST api/v1/template/api-documentation/MODO_TICKET/ticket': async (call, of) => {
      const { operationCode } = call.body<{ operationCode: string }>();
      const payment = of(call.customer).payments.find(
        ({ operation_code, status }) => operation_code === operationCode && status === 'APPROVED',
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
      const { bank, customer } = call;
      const mine = signedIn(call, of(customer));
      const cardNumber = String(call.body<{ cardNumber: string }>().cardNumber);
      const added = [debitCardOf(bank, customer), ...creditCardsOf(bank, customer)].find(
        ({ bin, last_digits }) => bin === cardNumber.slice(0, 6) && last_digits === cardNumber.slice(-4),
      );
      if (!added) throw failed('DISABLED_CARD');
      if (!mine.cards.some(({ card_id }) => card_id === added.card_id)) mine.cards.push(added);
    },
    [`POST ${BASE}/card/delete`]: (call, of) => {
      const mine = signedIn(call, of(call.customer));
      const { cardId } = call.body<{ cardId: string }>();
      mine.cards = mine.cards.filter(({ card_id }) => card_id !== cardId);
    },
  },
  guide: () => ({
    title: 'Billetera',
    text: 'Paga los mismos códigos, desde «Escanear QR». El de Kiosco 24 tarda en leerse, y el de Autopista del Sur no sirve. El código de seguridad de una tarjeta es cualquiera menos 000 o 0000. El cliente «amigo» valida antes su teléfono, «sindolares» acepta las condiciones, y «mejora» todavía no vinculó su tarjeta de crédito. Qué pasa con un pago al Comercio de Prueba depende del monto:',
    rows: Object.entries(fates).map(([pesos, { text }]) => ({ title: `$ ${pesos}`, text })),
  }),
});

const sendCode = ({ codes }: Bank, { username }: Customer) =>
  codes.send(username, 'SMS', 'Tu código para la billetera', 'wallet', 6);

const creditCardsOf = (bank: Bank, customer: Customer) =>
  creditCards
    .of(bank)(customer)
    .filter(({ status }) => status === 'APPROVED')
    .map(({ number, expirationDate, segment }) => linked(number, expirationDate, 'CREDIT', segment));

function debitCardOf(bank: Bank, customer: Customer) {
  const card = debitCardInUse(debitCards.of(bank)(customer));
  return linked(card.number, shortExpiry(card), 'DEBIT', 'VISA');
}

/** Replaces the linked debit card with the one that the customer uses now. */
function followDebitCard(bank: Bank, customer: Customer, mine: Wallet) {
  const now = debitCardOf(bank, customer);
  mine.cards = mine.cards.map((card) => (card.card_type === 'DEBIT' ? now : card));
}

/** Creates a refusal with the wallet's own error code, which the app reads in `data`. */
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

const isNotRefused = ({ status }: Payment) => status !== 'REJECTED';

/** Returns the merchant of a QR code. A code with an amount is valid for one payment. */
function merchantOf(qr: string, { payments }: Wallet) {
  const shop = shopOf(qr);
  if (!shop) throw failed('INVALID_QR');
  if (shop.amount && payments.some((payment) => payment.qr === qr && isNotRefused(payment)))
    throw failed('QR_ALREADY_PROCESSED');
  return shop;
}

/** Returns the installment plans for a credit card. Six and twelve installments include interest. */
const plansOf = ({ card_id, card_type }: ModoCard, amount: number): ModoInstallmentPlan[] =>
  card_type === 'DEBIT'
    ? []
    : [
        [1, 1],
        [3, 1],
        [6, 1.18],
        [12, 1.39],
      ].map(([quantity = 1, cost = 1]) => {
        const each = Math.round((toCents(amount) * cost) / quantity);
        return {
          card_id,
          installments: { quantity, amount: fromCents(each), real_quantity: quantity },
          total_amount: cost === 1 ? amount : fromCents(each * quantity),
          total_financial_cost: cost === 1 ? 0 : 118.4,
          annual_nominal_rate: cost === 1 ? 0 : 74,
        };
      });

const isSame =
  ({ quantity, amount }: ModoInstallment) =>
  ({ installments }: ModoInstallmentPlan) =>
    installments.quantity === quantity && installments.amount === amount;

/** Returns the error of a payment method that isn't the customer's, or whose security code is wrong. */
function unlike(
  bank: Bank,
  customer: Customer,
  method: ModoPaymentRequest['payment_method'] | undefined,
  card: ModoCard | undefined,
): EnumErrorCode | undefined {
  if (card) {
    const length = card.card_type === 'CREDIT' ? 4 : 3;
    const { cvv = '' } = method ?? {};
    return /^\d+$/.test(cvv) && cvv.length === length && Number(cvv) > 0 ? undefined : 'SECURITY_CODE_ERROR';
  }
  if (method?.type === 'CARD') return 'DISABLED_CARD';
  const { cbu } = bank.ledger.find({ owner: customer.username, currency: 'ARS' });
  return method?.cbu === cbu ? undefined : 'TRANSACTION_ERROR';
}

const shown = ({ qr, ...payment }: Payment): ModoPaymentResult => payment;
