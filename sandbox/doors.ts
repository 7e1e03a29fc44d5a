/**
 * The practice bank's own doors, for people and tests. The bank itself answers under /lumonet/ and /onboarding/.
 *
 *   GET    /sandbox                a page: customers, outbox, switches, clock
 *   GET    /sandbox/outbox         OutboxMessage[], newest first           ?customer=cliente
 *   GET    /sandbox/requests       LoggedRequest[], newest first           ?path=api/v1/transfer
 *   GET    /sandbox/events         TrackedEvents: what was tracked, newest first, per sink
 *   POST   /sandbox/events         {sink, name, params?}: where the app's analytics report to
 *   GET    /sandbox/inbox          InboxMessage[], newest first: the notifications of a customer     ?customer=cliente
 *   POST   /sandbox/inbox          {title, message, link?}: sends one, answers it with its id  ?customer=cliente
 *   POST   /sandbox/inbox/:id/read      marks it as read                                     ?customer=cliente
 *   DELETE /sandbox/inbox/:id                                                                ?customer=cliente
 *   GET    /sandbox/settings       the engagement service's product configuration, key to value
 *   POST   /sandbox/settings       {key: value, …}: changes some of them
 *   POST   /sandbox/links          {link}: answers a short {link} that leads to the same place of the app
 *   GET    /sandbox/flows          FlowSwitch[]
 *   POST   /sandbox/flows          FlowSwitch: switches a feature off or on
 *   POST   /sandbox/switches       {name, on}: one of those that an area offers on the page
 *   GET    /sandbox/clock          {now}
 *   POST   /sandbox/clock          {now: ISO date} moves the bank's time, and the app's with it; {} is the real one.
 *                                Going back starts the books anew, on that day
 *   GET    /sandbox/faults         Fault[]: those still to come
 *   POST   /sandbox/faults         Fault: the next calls of a path fail, come late or never answer
 *   DELETE /sandbox/faults         calls them off
 *   POST   /sandbox/reset          back to the first state
 *   GET    /sandbox/chat           the page that the app opens as the bank's chat
 *   GET    /sandbox/chat/widget/:workspace   what draws that chat inside another page
 *   GET    /sandbox/pictures/:name.png   the pictures that the app knows by name
 *   GET    /sandbox/films/:name.webm     the guides about coins
 *   GET    /sandbox/pictures/:kind/:icon.svg   "icon", "banner", "logo" or "wordmark": what the bank's
 *                                answers point to
 */

export type OutboxMessage = {
  customer: string;
  channel: 'EMAIL' | 'SMS' | 'PUSH';
  subject: string;
  text: string;
  code?: string;
  link?: string;
  at: string;
};

/** Passwords, tokens and credentials are masked; that they were sent, and of which kind, stays visible. */
export type LoggedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
  at: string;
};

export type TrackedEvent = { name: string; params: Record<string, unknown>; at: string };
export type TrackedEvents = Record<string, TrackedEvent[]>;

export type InboxMessage = {
  id: string;
  title: string;
  message: string;
  link?: string;
  isRead: boolean;
  /** ISO date. */
  date: string;
};

/** `title` and `body` are what the app shows while the feature is off. */
export type FlowSwitch = { flow: string; enabled: boolean; title?: string; body?: string };

export type Fault = {
  /** Any method when absent. */
  method?: string;
  /** As the app calls it, with or without the base: "api/v1/transfer". A segment "*" stands for any, "**" for all. */
  path: string;
  /** How many calls it meets; one when absent. */
  times?: number;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** The connection ends without an answer, which the app sees as no network. */
  drop?: boolean;
  /** The bank carries the call out all the same: only its answer is lost or spoilt. */
  carriedOut?: boolean;
  /** So long after that the bank has done it. */
  carriedOutAfterMs?: number;
  /** Waits for a call from the moment that this one has met its own. */
  next?: Fault;
};
