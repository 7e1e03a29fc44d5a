import { randomUUID } from 'node:crypto';

import type { TransferCreateBody, TransferRecord } from '../../src/services/TransferService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Call } from '../frame/Call.ts';
import { timeOf, writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import type { Account } from '../frame/Ledger.ts';
import { listOf } from '../frame/listOf.ts';
import { fromCents, toCents, written } from '../frame/money.ts';
import { pageOf } from '../frame/pageOf.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { type Destination, findDestination } from '../transfers/directory.ts';
import { pastTransfers } from '../transfers/pastTransfers.ts';
import { type Reason, reasons } from '../transfers/reasons.ts';
import { recordOf } from '../transfers/recordOf.ts';
import { rememberContact } from './contacts.ts';

type TransferFile = {
  /** The oldest first. One with the status "FAILED" waits for the customer to carry it out. */
  records: TransferRecord[];
  /** Maps a failed transfer's token to that of the transfer which the customer made instead, to find the receipt. */
  carriedOut: Map<string, string>;
};

/** Immediate transfers, and the history of all transfers, also of the scheduled ones. */
export const transfers = area<PerCustomer<TransferFile>>({
  start: perCustomer((customer, bank) => ({
    records: pastTransfers(bank, customer),
    carriedOut: new Map(),
  })),

  routes: {
    'GET api/v1/catalogs/transfer/concepts': () => reasons,

    'POST api/v1/transfer': (call) => {
      const body = call.body<TransferCreateBody>();
      const account = call.bank.ledger.find({
        owner: call.customer.username,
        cbu: String(body.originReference?.reference),
      });
      const destination = findDestination(call.bank, String(body.destinationReference?.reference));
      if (!destination) throw new Refusal(404, 'CBU_NOT_EXISTS', 'CBU inexistente');
      const emails = listOf(body.notificationEmails);
      const { token } = sendMoney(call.bank, {
        account,
        destination,
        amount: centsOf(body.amount),
        reason: reasonOf(body.concept),
        reference: String(body.reference ?? ''),
        confirm: () => call.confirm(),
      });

      if (body.contactNotVisible === false)
        rememberContact(call.bank, call.customer, destination, body.contactAlias);
      for (const email of emails)
        tellReceiver(call.bank, String(email), { account, amount: centsOf(body.amount) });
      return { token };
    },

    'GET api/v1/transfer': (call, fileOf) => {
      const { sinceDate = '', untilDate, programmablesPending } = call.query;
      const until = untilDate || call.bank.clock.today();
      const found = fileOf(call.customer)
        .records.filter(({ status }) => status === 'COMPLETED' || programmablesPending === 'true')
        .filter(({ updated }) => updated.slice(0, 10) >= sinceDate && updated.slice(0, 10) <= until);
      return pageOf(call, found.reverse());
    },

    'GET api/v1/debin/qr': () => ({ results: [] }),

    'POST api/v1/template/transfer-ticket-app': async (call, fileOf) => {
      const { token = '' } = call.body<{ token: string }>();
      const { records, carriedOut } = fileOf(call.customer);
      const record = records.find((known) => known.token === (carriedOut.get(token) ?? token));
      if (!record) throw new Refusal(404, 'TRANSFER_NOT_FOUND', 'No existe la transferencia');
      return { template: await receiptOf(call, record) };
    },
  },
});

type Order = {
  account: Account;
  destination: Destination;
  /** In cents. */
  amount: number;
  reason?: Reason | undefined;
  reference?: string;
  /** Whether the order is one run of a scheduled transfer. */
  programmable?: boolean;
  /** Checks the second factor. Called after every other check. */
  confirm?: () => void;
};

/** Makes a transfer and adds it to the customer's history. If it is refused, nothing changes. */
export function sendMoney(bank: Bank, order: Order): TransferRecord {
  const { account, destination, amount, reason, confirm } = order;
  checkDestination(order);
  if (account.balance < amount) throw new Refusal(422, 'INSUFICIENT_BALANCE');
  if (bank.limits.of(account, 'TRANSFER').left < amount) throw new Refusal(422, 'NO_LIMIT_AVAILABLE');
  confirm?.();

  const customer = bank.customer({ username: account.owner });
  const { transactionNum, at } = bank.ledger.move({
    amount,
    from: {
      account,
      kind: 'transferOut',
      description: 'Transferencia enviada',
      reference: inWords(destination.holder.name),
    },
    ...(destination.account && {
      to: {
        account: destination.account,
        kind: 'transferIn',
        description: 'Transferencia recibida',
        reference: `${customer.firstName} ${customer.lastName}`,
      },
    }),
  });
  bank.limits.use(account, 'TRANSFER', amount);

  const record = recordOf({
    token: randomUUID(),
    account,
    destination,
    amount,
    updated: timeOf(at),
    transactionNumber: transactionNum,
    reason,
    reference: order.reference,
    programmable: order.programmable,
  });
  transfers.of(bank)(customer).records.push(record);
  return record;
}

/** Refuses a destination that can't receive transfers from this account. */
export function checkDestination({ account, destination }: Pick<Order, 'account' | 'destination'>) {
  if (destination.account === account) throw new Refusal(422, 'CBU_INVALID', 'Es la cuenta de origen');
  if (destination.currency !== account.currency) throw new Refusal(422, 'CURRENCIES_NOT_MATCH');
  if (destination.state === 'BLOCKED') throw new Refusal(422, 'TRANSFER_BLOQUED_ERROR');
  if (destination.state === 'RESTRICTED') throw new Refusal(422, 'DESTINATION_RESTRICTED_OPERATION');
}

/** Notifies the receiver at the e-mail address that the customer entered. */
export function tellReceiver(
  bank: Bank,
  email: string,
  { account, amount }: Pick<Order, 'account' | 'amount'>,
) {
  const { firstName, lastName } = bank.customer({ username: account.owner });
  bank.outbox.send({
    customer: email,
    channel: 'EMAIL',
    subject: 'Recibiste una transferencia',
    text: `${firstName} ${lastName} te envió ${written(amount, account.currency)}.`,
  });
}

/** Converts a name in capitals, such as "PAULA FERREYRA", to "Paula Ferreyra". */
const inWords = (name: string) =>
  name.toLowerCase().replace(/(?<![\p{L}.])\p{L}/gu, (letter) => letter.toUpperCase());

/** Converts an amount that the app sent to cents. Refuses fractions of a cent, and anything not above 0. */
export function centsOf(amount: unknown): number {
  const cents = toCents(amount);
  if (!(cents > 0) || fromCents(cents) !== amount) throw new Refusal(422, 'INVALID_AMOUNT');
  return cents;
}

/** Returns the reason for a transfer. The app sends none if it couldn't load the list. */
export function reasonOf(concept: unknown): Reason | undefined {
  const reason = reasons.find(({ code }) => code === concept);
  if (!reason && concept !== undefined) throw new Refusal(422, 'TRANSFER_CONCEPT_NOT_SUPPORTED');
  return reason;
}

function receiptOf({ customer }: Call, record: TransferRecord): Promise<string> {
  const { destinationSubAccount: to, originSubAccount: from } = record;
  return documentOf({
    title: 'Comprobante de transferencia',
    rows: [
      ['Importe', written(toCents(record.amount), record.currency)],
      ['Fecha', writtenDate(record.updated)],
      ['Enviada por', `${customer.firstName} ${customer.lastName} · CUIL ${customer.cuil}`],
      ['CBU de origen', from.cbu],
      ['Para', `${to.contact.fullName} · ${to.contact.documentType} ${to.contact.documentNumber}`],
      ['Banco', to.bank ?? ''],
      ['CBU/CVU de destino', to.cbu],
      ['Motivo', reasons.find(({ shortCode }) => shortCode === record.concept)?.description ?? 'Varios'],
      ...(record.reference ? [['Referencia', record.reference] as [string, string]] : []),
      ['Número de operación', record.transactionNumber],
    ],
  });
}
