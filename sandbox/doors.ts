/**
 * The practice bank's "doors": pages and endpoints for people and tests. The API for the app is at /lumonet/ and
 * /onboarding/.
 *
 *   GET    /sandbox                a page: customers, outbox, switches, clock
 *   GET    /sandbox/outbox         OutboxMessage[], newest first           ?customer=cliente
 *   GET    /sandbox/requests       LoggedRequest[], newest first           ?path=api/v1/transfer
 *   GET    /sandbox/events         TrackedEvents: the app's analytics events by sink, newest first
 *   POST   /sandbox/events         {sink, name, params?}: records an analytics event of the app
 *   GET    /sandbox/inbox          InboxMessage[], newest first: a customer's notifications  ?customer=cliente
 *   POST   /sandbox/inbox          {title, message, link?}: sends one, returns it with its id  ?customer=cliente
 *   POST   /sandbox/inbox/:id/read      marks a notification as read                         ?customer=cliente
 *   DELETE /sandbox/inbox/:id      deletes a notification                                    ?customer=cliente
 *   GET    /sandbox/settings       the product configuration of the engagement service: values by key
 *   POST   /sandbox/settings       {key: value, …}: changes some of them
 *   POST   /sandbox/links          {link}: returns a short {link} to the same page of the app
 *   GET    /sandbox/flows          FlowSwitch[]
 *   POST   /sandbox/flows          FlowSwitch: switches a feature off or on
 *   POST   /sandbox/switches       {name, on}: turns a switch of the start page on or off
 *   GET    /sandbox/clock          {now}
 *   POST   /sandbox/clock          {now: ISO date}: sets the time of bank and app; {} sets the real time. Going back
 *                                resets the bank to its first state, on that day
 *   GET    /sandbox/faults         Fault[]: the planned ones
 *   POST   /sandbox/faults         Fault: lets the next calls of a path fail, answer late or lose their answer
 *   DELETE /sandbox/faults         cancels all planned faults
 *   POST   /sandbox/reset          resets the bank to its first state
 *   DELETE /sandbox/sessions       logs everybody out
 *   GET    /sandbox/chat           the page that the app opens as the bank's chat
 *   GET    /sandbox/chat/widget/:workspace   the script that shows the chat inside another page
 *   GET    /sandbox/pictures/:name.png   pictures that the app requests by a fixed name
 *   GET    /sandbox/films/:name.webm     video guides about cryptocurrencies
 *   GET    /sandbox/pictures/:kind/:icon.svg   pictures to which the bank's answers link. Kinds: "icon", "banner",
 *                                "logo", "wordmark"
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

/** A request of the app. Secrets are masked, but one can see that they were sent, and of which kind they were. */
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
  /** Default: any method. */
  method?: string;
  /** The called path, with or without its base: "api/v1/transfer". "*" matches any segment; "**" alone, any path. */
  path: string;
  /** The number of calls that get this fault. Default: one. */
  times?: number;
  status?: number;
  body?: unknown;
  /** Other values for fields of the real answer, wherever they stand in it: `{ alias: null }`. */
  fields?: Record<string, unknown>;
  delayMs?: number;
  /** Closes the connection without an answer. To the app, this looks like a missing network. */
  drop?: boolean;
  /** Whether the bank still carries the call out, so that only its answer is lost or replaced. */
  carriedOut?: boolean;
  /** Carries the call out this long after it has failed, in milliseconds. */
  carriedOutAfterMs?: number;
  /** The fault that is planned once this one has met all its calls. */
  next?: Fault;
};
