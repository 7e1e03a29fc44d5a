import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

import { test as base, expect } from '@playwright/test';

import type { Fault, InboxMessage, LoggedRequest, OutboxMessage, TrackedEvent } from '../sandbox/doors.ts';
import { addDays, dayOf, momentOf } from '../sandbox/frame/calendar.ts';
import { startBank } from '../sandbox/serving/startBank.ts';
import { actAsCustomers } from './asCustomers.ts';
import { film, type Sight, throughCamera } from './camera/film.ts';

/** Controls a practice bank through the endpoints that sandbox/doors.ts lists. */
export class PracticeBank {
  readonly url: string;
  /** For each channel and customer, how many codes had been sent when the journey last took one. */
  readonly #codes = new Map<string, number>();

  constructor(url: string) {
    this.url = url;
  }

  /** Resets the bank before each journey, and switches off the game that covers the home after every payment. */
  async reset() {
    // Limits and due dates change at midnight in Buenos Aires, so no journey begins in the last minute before it.
    const untilMidnight = momentOf(addDays(dayOf(new Date()), 1)).getTime() - Date.now();
    if (untilMidnight < 60_000) await setTimeout(untilMidnight);
    this.#codes.clear();
    await this.#post('reset');
    await this.flow('all_promotions', false);
  }
  /** Returns the e-mails and text messages sent to a customer, newest first. */
  outbox = (customer = 'cliente') => this.#get<OutboxMessage[]>(`outbox?customer=${customer}`);
  /** Returns the app's calls, newest first: all of them, or those to a path ("api/v1/transfer") and with a method. */
  requests = async (path = '', method = '') =>
    (await this.#get<LoggedRequest[]>(`requests?path=${path}`)).filter(
      (request) => !method || request.method === method,
    );
  /** Returns the events that the app reported to one analytics sink, newest first. */
  events = async (sink: string) => (await this.#get<Record<string, TrackedEvent[]>>('events'))[sink] ?? [];
  /** Lets the next calls to a path fail, answer late or lose their answer. */
  fault = (fault: Fault) => this.#post('faults', fault);
  /** Cancels all planned faults. */
  heal = () => fetch(`${this.url}/sandbox/faults`, { method: 'DELETE' });
  /** Sets the time of the bank and the app. Going back resets the bank. */
  clock = (now: Date) => this.#post('clock', { now });
  /** Switches a feature off, or on again. */
  flow = (flow: string, enabled: boolean) => this.#post('flows', { flow, enabled });
  /** Turns a switch of the bank's start page on or off. */
  turn = (name: string, on = true) => this.#post('switches', { name, on });
  /** Sends the customer a notification. */
  notify = (message: Pick<InboxMessage, 'title' | 'message' | 'link'>, customer = 'cliente') =>
    this.#post(`inbox?customer=${customer}`, message);

  /** Waits until the customer gets a code that the journey hasn't used yet, and returns it. */
  async code(channel: 'EMAIL' | 'SMS' = 'EMAIL', customer = 'cliente') {
    const key = `${channel} ${customer}`;
    const known = this.#codes.get(key) ?? 0;
    let sent: OutboxMessage[] = [];
    await expect
      .poll(async () => {
        const messages = await this.outbox(customer);
        sent = messages.filter((message) => message.channel === channel && message.code);
        return sent.length;
      })
      .toBeGreaterThan(known);
    this.#codes.set(key, sent.length);
    return sent[0]?.code ?? '';
  }

  async #get<Answer>(door: string): Promise<Answer> {
    const answer = await fetch(`${this.url}/sandbox/${door}`);
    return (await answer.json()) as Answer;
  }

  async #post(door: string, body: object = {}) {
    const answer = await fetch(`${this.url}/sandbox/${door}`, { method: 'POST', body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(`/sandbox/${door} answers ${answer.status}: ${await answer.text()}`);
  }
}

export type JourneyOptions = {
  /** How many times slower than this machine the browser works. */
  slowed: number;
};

type Journey = JourneyOptions & {
  /** The folder of the build to test. Default: E2E_APP, or the app's own build. */
  app: string;
  /** What the browser's camera sees. Set it with `test.use(seeing(…))`. */
  sight: Sight | undefined;
  bank: PracticeBank;
  /** Uncaught errors in the page, which fail the journey. A journey that provokes errors may empty the list. */
  problems: string[];
};

/** Fixtures that the journeys of a worker share. A journey with its own value for one would restart the worker. */
type Own = {
  bankOf: (app: string) => Promise<PracticeBank>;
  /** The path of the film that the browser's camera shows. The camera reads the file again whenever it starts. */
  lens: string;
};

/**
 * `test` for journeys. Each one plays the exported app, on a practice bank of its own that is reset first. An uncaught
 * error in the page fails the journey.
 */
export const test = base.extend<Journey, Own>({
  app: [process.env.E2E_APP ?? 'dist', { option: true }],

  bankOf: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads what a fixture needs from this pattern
    async ({}, use, { parallelIndex }) => {
      const banks = new Map<string, ReturnType<typeof startBank>>();
      await use(async (app) => {
        // Any free port. E2E_PORT sets known ones, to look at the banks while they run.
        const port = process.env.E2E_PORT
          ? Number(process.env.E2E_PORT) + parallelIndex + 100 * banks.size
          : 0;
        const bank = banks.get(app) ?? startBank({ port, app });
        banks.set(app, bank);
        return new PracticeBank((await bank).url);
      });
      for (const bank of banks.values()) (await bank).stop();
    },
    { scope: 'worker' },
  ],

  bank: [
    async ({ bankOf, app }, use) => {
      const bank = await bankOf(app);
      await bank.reset();
      await use(bank);
    },
    { auto: true }, // resets the bank before any hook logs in
  ],

  baseURL: ({ bank }, use) => use(bank.url),

  lens: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads what a fixture needs from this pattern
    async ({}, use) => {
      const folder = await mkdtemp(join(tmpdir(), 'film-'));
      await use(join(folder, 'film.mjpeg'));
      await rm(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],

  launchOptions: [
    ({ launchOptions, lens }, use) => use(throughCamera(lens, launchOptions)),
    { scope: 'worker' },
  ],

  sight: [undefined, { option: true }],

  slowed: [1, { option: true }],

  page: async ({ browser, page, slowed, sight, lens }, use) => {
    if (sight) await writeFile(lens, await film(browser, sight));
    actAsCustomers(page);
    if (slowed > 1) {
      const devtools = await page.context().newCDPSession(page);
      await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowed });
    }
    await use(page);
  },

  problems: [
    async ({ page }, use) => {
      const problems: string[] = [];
      page.on('pageerror', (error) => problems.push(String(error)));
      await use(problems);
      expect(problems).toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };
