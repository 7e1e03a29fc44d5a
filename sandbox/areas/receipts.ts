/*
 * Turns request bodies into receipts, each a title with rows of label and text that `documentOf`
 * makes into the `template` of the answer. Exchange and fixed-term receipts print the figures from
 * the body, while payment receipts look up the movement in the customer's own accounts and take
 * amount, date and number from there. Small formatters at the top bring the loosely typed values
 * into written form, and `holderOf` adds the customer's name and CUIL to each receipt.
 */
import type {
  ExchangeTicketRequest,
  FixedTermTicketRequest,
  PaymentTicketRequest,
} from '../../src/services/TemplateService.types.ts';
import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import { timeOf, writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { listOf } from '../frame/listOf.ts';
import { toCents, written } from '../frame/money.ts';
import { Refusal } from '../frame/Refusal.ts';
import { companies } from '../payments/catalogue.ts';

const money = (amount: unknown, currency: string | undefined) => written(toCents(Number(amount)), currency);
/**
 * Writes a decimal comma: 37.5 becomes "37,5 %".
 */
const percent = (rate: unknown) => `${String(rate).replace('.', ',')} %`;
/**
 * Keeps only the first ten characters, so "2025-03-09T10:00:00" counts as "2025-03-09".
 */
const day = (date: unknown = '') => writtenDate(String(date).slice(0, 10));
/** Formats a date and time. Those that end in "Z" come from the app, and are converted from UTC to local time. */
const moment = (date: unknown = '') => {
  // `Date.parse` gives NaN for a text that only looks like a time, which is then left unconverted.
  // The cut to 16 characters drops seconds: "2025-03-09T10:15:30" ends at "10:15".
  const text = String(date);
  return writtenDate((text.endsWith('Z') && Date.parse(text) ? timeOf(new Date(text)) : text).slice(0, 16));
};

const holderOf = ({ customer }: Call): [string, string][] => [
  ['Titular', `${customer.firstName} ${customer.lastName}`],
  ['CUIL', customer.cuil],
];

/** Refuses receipts for somebody else's account. The app sends `account` as branch, "-" and number. */
function checkAccount({ bank, customer }: Call, account: string | undefined) {
  // Called for its refusal alone; the account found isn't used. The number is what follows the
  // last "-", so "012-345678" looks for "345678". Without a "-" the whole text is the number.
  bank.ledger.find({ owner: customer.username, number: account?.split('-').at(-1) ?? '' });
}

async function paymentTicket(call: Call) {
  const { transactionNumber, organizationCode = '', clientId = '' } = call.body<PaymentTicketRequest>();
  const company = companies.find(({ id }) => id === organizationCode); // some pages send the name instead
  // Searches only accounts of the signed-in customer. Each movement is copied together with its
  // account's currency, which is needed to write the amount once the accounts are flattened into
  // one list.
  const movement = call.bank.ledger
    .of(call.customer.username)
    .flatMap(({ movements, currency }) => movements.map((each) => ({ ...each, currency })))
    .find(({ transactionNum }) => transactionNum === String(transactionNumber));
  if (!movement) throw new Refusal(404, 'REFERENCE_NOT_EXIST');
  const template = await documentOf({
    title: 'Comprobante de pago',
    rows: [
      ['Pagaste a', company?.name ?? organizationCode],
      ['Importe', written(Math.abs(movement.amount), movement.currency)],
      ['Fecha', moment(movement.at)],
      ['Número de cliente', clientId],
      ['Número de operación', movement.transactionNum],
      ...holderOf(call),
    ],
  });
  return { template };
}

/** The receipts that are made from the data which the app sends. */
export const receipts = area({
  routes: {
    'POST api/v1/template/exchange-ticket': async (call) => {
      const exchange = call.body<ExchangeTicketRequest>();
      const { creditAccount, debitAccount, debitAmount = 0, rate, operationDateTime } = exchange;
      // Taxes of zero percent get no row. The amount is a share of the debit: 30 percent of 1000
      // is 300.
      const taxes = listOf(exchange.taxes)
        .filter(({ percentage }) => percentage > 0)
        .map(({ percentage }) => ({ percentage, amount: (debitAmount * percentage) / 100 }));
      // The sum starts from the debit itself, so 1000 with a tax of 300 gives 1300 debited.
      const debited = taxes.reduce((sum, { amount }) => sum + amount, debitAmount);
      // Both accounts must belong to the customer, since an exchange moves money between two of
      // their own.
      checkAccount(call, creditAccount?.accountNumber);
      checkAccount(call, debitAccount?.accountNumber);
      // Paying in pesos means buying foreign currency; a debit in another currency is a sale.
      const isPurchase = debitAccount?.currency === 'ARS';
      const template = await documentOf({
        title: isPurchase ? 'Compra de moneda extranjera' : 'Venta de moneda extranjera',
        rows: [
          ['Importe', money(debitAmount, debitAccount?.currency)],
          ...taxes.map(({ percentage, amount }): [string, string] => [
            `Impuesto del ${percent(percentage)}`,
            money(amount, debitAccount?.currency),
          ]),
          ['Se debitó', money(debited, debitAccount?.currency)],
          ['Cuenta de origen', debitAccount?.accountNumber ?? ''],
          ['Se acreditó', money(exchange.creditAmount, creditAccount?.currency)],
          ['Cuenta de destino', creditAccount?.accountNumber ?? ''],
          ['Cotización', money(rate, 'ARS')],
          ['Fecha', moment(operationDateTime)],
          ...holderOf(call),
        ],
      });
      return { template };
    },

    'POST api/v1/template/fixed-terms-ticket': async (call) => {
      const deposit = call.body<FixedTermTicketRequest>();
      // A missing, empty or zero operation number is refused before a document is made.
      if (!deposit.operationNumber) throw new Refusal(400, 'BAD_REQUEST');
      const template = await documentOf({
        title: 'Comprobante de plazo fijo',
        rows: [
          ['Capital', money(deposit.amount, deposit.currency)],
          ['Intereses', money(deposit.interests, deposit.currency)],
          ['TNA', percent(deposit.tnaPercent)],
          ['Constitución', day(deposit.constitutionDate)],
          ['Vencimiento', day(deposit.expirationDate)],
          ['Al vencimiento', deposit.actionToEnd ?? ''],
          ['Número de operación', String(deposit.operationNumber)],
          ...holderOf(call),
        ],
        paragraphs: deposit.affidavit ? [deposit.affidavit] : [],
      });
      return { template };
    },

    'POST api/v1/template/payment-ticket': paymentTicket,
    'POST api/v1/template/payment-ticket-pmc': paymentTicket,
  },
});
