/*
 * Keeps a list of planned transfers per customer and carries them out by jobs on the bank's clock.
 * Creating or editing a series ends in `plan`, which sets one job for the next day; that job calls
 * `run`, moves the series on and plans again, or takes it off the list. Jobs aren't cancelled.
 * Instead, each compares the series with the day it was set for and does nothing if they differ. A
 * refused run leaves a pending record in the history shared with the transfers area, where a later
 * manual payment can settle it.
 */
import { randomUUID } from 'node:crypto';

import type {
  ScheduledTransferCreateBody,
  ScheduledTransferEditBody,
  ScheduledTransferRecord,
} from '../../src/services/ScheduledTransferService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, addMonths, momentOf, timeOf } from '../frame/calendar.ts';
import type { Account } from '../frame/Ledger.ts';
import { fromCents } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { type Destination, findDestination } from '../transfers/directory.ts';
import { nextRun } from '../transfers/nextRun.ts';
import type { Reason } from '../transfers/reasons.ts';
import { recordOf } from '../transfers/recordOf.ts';
import { rememberContact } from './contacts.ts';
import { centsOf, checkDestination, reasonOf, sendMoney, tellReceiver, transfers } from './transfers.ts';

/**
 * One planned transfer. Jobs and the customer's list share the same object, so edits change it in
 * place and a waiting job sees them.
 */
type Series = {
  id: string;
  account: Account;
  destination: Destination;
  /** In cents. */
  amount: number;
  reason?: Reason | undefined;
  email?: string | undefined;
  type: ScheduledTransferRecord['programmableType'];
  state: 'ACTIVE' | 'PAUSED';
  /** The day from which all later runs are counted. */
  first: string;
  /** The day of the next run. */
  next: string;
  /** The last possible day for a run. */
  end: string;
};

/**
 * Per customer, with paused ones included.
 */
const MOST = 3;
/** The hour of the day at which transfers are made. */
const HOUR = 8;

/**
 * The values of `programmableType`, needed at run time to check what the app sends.
 */
const types = ['UNIQUE', 'ONEWEEK', 'TWOWEEK', 'MONTH'];

/** Transfers that the bank makes automatically on planned days. After its last run, one leaves the list. */
export const scheduledTransfers = area<PerCustomer<Series[]>>({
  start: perCustomer(firstSeries),

  routes: {
    'GET api/v1/programmable/transfer/history': ({ customer }, seriesOf) => seriesOf(customer).map(listed),

    'POST api/v1/programmable/transfer': (call, seriesOf) => {
      const { bank, customer } = call;
      const body = call.body<ScheduledTransferCreateBody>();
      const account = bank.ledger.find({ owner: customer.username, cbu: String(body.originCBU) });
      const destination = findDestination(bank, String(body.destinationCBU));
      if (!destination) throw new Refusal(404, 'CBU_NOT_EXISTS', 'CBU inexistente');
      checkDestination({ account, destination });
      // Building the series also checks it: `dayToCome` refuses a bad day in `first`, so `next`
      // can take the same text. The end is 12 months from today, not from the first run.
      const series: Series = {
        id: randomUUID(),
        account,
        destination,
        amount: centsOf(body.amount),
        reason: reasonOf(body.concept),
        email: body.contactEmail && String(body.contactEmail),
        type: typeOf(body.programmableType),
        state: 'ACTIVE',
        first: dayToCome(bank, body.ejecutionDate),
        next: String(body.ejecutionDate),
        end: addMonths(bank.clock.today(), 12),
      };
      // The limit is checked before `confirm`, and the list changes only after it, so a refused
      // request adds nothing.
      const all = seriesOf(customer);
      if (all.length >= MOST)
        throw new Refusal(409, 'PROGRAMMABLE_LIMIT', `No se pueden programar más de ${MOST} transferencias`);
      call.confirm();

      all.push(series);
      plan(bank, all, series);
      // Only an explicit false saves the contact; a missing value doesn't.
      if (body.contactNotVisible === false) rememberContact(bank, customer, destination);
    },

    'POST api/v1/programmable/transfer/edit': (call, seriesOf) => {
      const body = call.body<ScheduledTransferEditBody>();
      const all = seriesOf(call.customer);
      const series = find(all, body.groupProgrammed);
      const amount = centsOf(body.amount);
      const type = typeOf(body.programmableType);
      // Any value other than "PAUSED" makes the transfer active.
      const state = body.programmableEstate === 'PAUSED' ? 'PAUSED' : 'ACTIVE';
      // With an active transfer for today, the day can stay at 7:00 but not at 9:00, because the
      // run at 8:00 has passed and `plan` would set no job. `dayToCome` is called here just for
      // its refusal.
      const isMoved = body.ejecutionDate !== series.next;
      // An unchanged day may be today, if the transfer hasn't run yet. A paused transfer may even keep a past day.
      if (isMoved || (state === 'ACTIVE' && momentOf(series.next, HOUR) < call.bank.clock.now()))
        dayToCome(call.bank, body.ejecutionDate);
      call.confirm();

      const next = String(body.ejecutionDate);
      // A new day or rhythm starts the count afresh. If only the amount or state changes, later
      // runs are still counted from the original day and not from the latest one.
      if (isMoved || type !== series.type) series.first = next;
      Object.assign(series, { amount, type, state, next });
      // Sets a further job even if one is waiting for the same day. Once the first of them moves
      // or removes the series, the other finds nothing to do.
      plan(call.bank, all, series);
    },

    'POST api/v1/programmable/transfer/delete': ({ customer, query }, seriesOf) => {
      const all = seriesOf(customer);
      // `find` throws for an unknown id, so `indexOf` can't give -1 here, which would remove the
      // last series.
      all.splice(all.indexOf(find(all, query.groupProgrammed)), 1);
    },

    'POST api/v1/programmable/transfer/pending/edit': ({ bank, customer, query }) => {
      // Settles a failed transfer with one that the customer made by hand. `records` and
      // `carriedOut` belong to the transfers area, and both are changed in place.
      const { records, carriedOut } = transfers.of(bank)(customer);
      const pending = records.find(
        ({ token, status }) => token === query.transferenceToken && status === 'FAILED',
      );
      // Payments that already settled another failed transfer. Without this, one payment of 100
      // could settle two failures of 100.
      const known = new Set(carriedOut.values());
      // Takes the latest match: completed, made by hand, with the same amount and destination, and
      // no older than the failure. If `pending` is missing, the amount comparison fails first, so
      // its other fields aren't read.
      const paid = records.findLast(
        (record) =>
          record.status === 'COMPLETED' &&
          !record.programmable &&
          !known.has(record.token) &&
          record.amount === pending?.amount &&
          record.updated >= pending.updated &&
          record.destinationSubAccount.cbu === pending.destinationSubAccount.cbu,
      );
      if (!pending || !paid) throw new Refusal(404, 'TRANSFER_NOT_FOUND', 'No existe la transferencia');
      records.splice(records.indexOf(pending), 1);
      carriedOut.set(pending.token, paid.token);
    },
  },
});

/**
 * The id goes out as `groupProgramed` and comes back as `groupProgrammed` in edit and delete.
 */
const listed = ({ destination, account, ...series }: Series): ScheduledTransferRecord => ({
  groupProgramed: series.id,
  contactFullName: destination.holder.name,
  amount: fromCents(series.amount),
  currency: account.currency,
  programmableEstate: series.state,
  programmableType: series.type,
  ejecutionDate: series.next,
  destinationCBU: destination.cbu,
  bank: destination.bank,
  logoName: destination.logoName,
});

function find(all: Series[], id: unknown): Series {
  const series = all.find((known) => known.id === String(id));
  if (!series) throw new Refusal(404, 'PROGRAMMABLE_NOT_FOUND', 'No existe la transferencia programada');
  return series;
}

function typeOf(type: unknown) {
  if (!types.includes(String(type))) throw new Refusal(422, 'INVALID_TYPE');
  return type as Series['type'];
}

/** Returns a date that the app sent. Refuses one that doesn't exist or isn't after today. */
function dayToCome({ clock }: Bank, day: unknown): string {
  const text = String(day);
  // The pattern alone would let "2025-02-31" through. Adding zero months must give back the same
  // text, which holds only for real days.
  const isDay = /^\d{4}-\d\d-\d\d$/.test(text) && addMonths(text, 0) === text;
  // Dates of this fixed form can be compared as text: "2025-03-09" comes before "2025-03-10".
  if (!isDay || text <= clock.today()) throw new Refusal(422, 'INVALID_DATE');
  return text;
}

function plan(bank: Bank, all: Series[], series: Series) {
  // Kept apart from the series, because `next` may have changed by the time the job runs.
  const day = series.next;
  const moment = momentOf(day, HOUR);
  // No job is set for a time that has passed. A paused transfer may stay like this until it is
  // edited.
  if (moment < bank.clock.now()) return;
  bank.clock.at(moment, () => {
    // Meanwhile the transfer may have been moved, deleted, or made by another job for the same day.
    if (series.next !== day || !all.includes(series)) return;
    if (series.state === 'ACTIVE') run(bank, series);
    // A paused series skips the run but still moves on to its next day. With an end on 2026-01-10,
    // a next run on 2026-01-15 is too late and the series is removed. A paused "UNIQUE" one stays
    // listed with its old day, so that the customer can still give it a new one.
    const next = nextRun(series.type, series.first, day);
    if (next && next <= series.end) {
      series.next = next;
      plan(bank, all, series);
    } else if (series.type !== 'UNIQUE' || series.state === 'ACTIVE') {
      all.splice(all.indexOf(series), 1);
    }
  });
}

/** Makes the transfer. If that is refused, for instance without funds, it waits in the history for the customer. */
function run(bank: Bank, { email, ...order }: Series) {
  try {
    sendMoney(bank, { ...order, programmable: true });
    if (email) tellReceiver(bank, email, order);
  } catch (error) {
    // Only refusals are the customer's concern. Other errors are thrown on, so that a failure of
    // the program doesn't look like a lack of funds.
    if (!(error instanceof Refusal)) throw error;
    keepPending(bank, order);
  }
}

function keepPending(
  bank: Bank,
  order: Pick<Series, 'account' | 'destination' | 'amount'> & { reason?: Reason | undefined },
) {
  // The record gets a token of its own, by which the app can later name it, and no transaction
  // number, as no money has moved.
  const pending = recordOf({
    ...order,
    token: randomUUID(),
    updated: timeOf(bank.clock.now()),
    transactionNumber: '',
    programmable: true,
    isPending: true,
  });
  transfers
    .of(bank)(bank.customer({ username: order.account.owner }))
    .records.push(pending);
}

/** Gives the customer "agendada" as many scheduled transfers as allowed, and one in the history that failed. */
function firstSeries({ username }: Customer, bank: Bank): Series[] {
  if (username !== 'agendada') return [];
  const account = bank.ledger.find({ owner: username, currency: 'ARS' });
  const today = bank.clock.today();
  const orderTo = (alias: string, amount: number) => {
    const destination = findDestination(bank, alias);
    // A plain Error and not a Refusal: the sample data would be wrong, not a request.
    if (!destination) throw new Error(`Nobody has the alias ${alias}`);
    return { account, destination, amount };
  };
  keepPending(bank, orderTo('inmobiliaria.sur', 4_500_000));

  // Amounts are in cents, so 1_250_000 means 12,500.00. The days lie ahead of today, which gives
  // each series a job.
  const all: Series[] = (
    [
      ['paula.ferreyra', 1_250_000, 'ONEWEEK', 'ACTIVE', addDays(today, 3)],
      ['gomez.y.o.ruiz', 3_800_050, 'MONTH', 'PAUSED', addDays(today, 12)],
      ['club.norte', 900_000, 'UNIQUE', 'ACTIVE', addDays(today, 20)],
    ] as const
  ).map(([alias, amount, type, state, day]) => ({
    ...orderTo(alias, amount),
    id: randomUUID(),
    type,
    state,
    first: day,
    next: day,
    end: addMonths(today, 12),
  }));
  // The jobs look into this very array and remove series from it, so the same array has to be
  // returned and kept.
  for (const series of all) plan(bank, all, series);
  return all;
}
