import { randomUUID } from 'node:crypto';

import type { CustomerSeed } from '../customers/CustomerSeed.ts';
import { customerSeeds } from '../customers.ts';
import type { Fault, InboxMessage, LoggedRequest, TrackedEvents } from '../doors.ts';
import type { Area } from './area.ts';
import { Clock } from './Clock.ts';
import { Codes } from './Codes.ts';
import { type Customer, customerOf } from './Customer.ts';
import { firstMessages } from './firstMessages.ts';
import { Ledger } from './Ledger.ts';
import { Limits } from './Limits.ts';
import { Outbox } from './Outbox.ts';
import { openAccounts } from './openAccounts.ts';
import { Refusal } from './Refusal.ts';
import { Sessions } from './Sessions.ts';

/** The whole state of the practice bank. A reset replaces it with a new `Bank`. */
export class Bank {
  readonly clock = new Clock();
  readonly sessions = new Sessions();
  readonly ledger = new Ledger(this.clock);
  readonly limits = new Limits(this.clock);
  readonly outbox = new Outbox(this.clock);
  readonly codes = new Codes(this.clock, this.outbox);
  readonly customers: Customer[] = [];

  readonly requests: LoggedRequest[] = [];
  readonly faults: Fault[] = [];
  readonly events: TrackedEvents = Object.create(null);
  readonly #inboxes = new Map<Customer, InboxMessage[]>();
  /** The long links, by the last part of their short link. */
  readonly shortLinks = new Map<string, string>();
  readonly settings: Record<string, unknown> = {};

  /** The names of the simulated situations that are on, such as `fundsClosed`. The start page and tests set them. */
  readonly switchedOn = new Set<string>();
  readonly #areas: readonly Area[];
  readonly #welcomes: ((customer: Customer) => unknown)[] = [];

  constructor(areas: readonly Area[], start = new Date()) {
    this.clock.set(start);
    this.#areas = areas;
    for (const seed of customerSeeds) this.enrol(seed);
    for (const area of areas) area.of(this);
  }

  /** Adds a customer, with accounts, messages and whatever the areas keep for each customer. */
  enrol(seed: CustomerSeed): Customer {
    const customer = customerOf(seed);
    this.customers.push(customer);
    this.#inboxes.set(customer, firstMessages(this.clock.now()));
    openAccounts(this.ledger, seed, this.clock.now());
    for (const welcome of this.#welcomes) welcome(customer);
    return customer;
  }

  /** Calls `welcome` for every customer, also for those who are added later. */
  forEveryCustomer(welcome: (customer: Customer) => unknown) {
    this.#welcomes.push(welcome);
    this.customers.forEach(welcome);
  }

  /** Returns a customer's notifications. `name` is the user name or, as the app sends it, the document number. */
  inboxOf(name: string): InboxMessage[] {
    const owner = this.customers.find(
      ({ username, documentNumber }) => username === name || documentNumber === name,
    );
    return (owner && this.#inboxes.get(owner)) ?? [];
  }

  /** Sends a customer a notification, which also appears in the app's list of messages. */
  notify(name: string, message: Pick<InboxMessage, 'title' | 'message' | 'link'>): InboxMessage {
    const sent = { id: randomUUID(), ...message, isRead: false, date: this.clock.now().toISOString() };
    this.inboxOf(name).unshift(sent);
    return sent;
  }

  isOn = (name: string) => this.switchedOn.has(name);

  /** The areas' chapters of the start page. */
  get guides() {
    return this.#areas.flatMap((area) => area.guide(this) ?? []);
  }

  /** Returns the customer who matches all these fields. Refuses the call when there is none. */
  customer(fields: Partial<Customer>): Customer {
    const wanted = Object.entries(fields);
    const found = this.customers.find((customer) =>
      wanted.every(([name, value]) => customer[name as keyof Customer] === value),
    );
    if (!found) throw new Refusal(404, 'USER_NOT_FOUND', 'No existe el usuario');
    return found;
  }
}
