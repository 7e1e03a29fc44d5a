import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { test as base, expect } from '@playwright/test';

import type { Fault, InboxMessage, LoggedRequest, OutboxMessage, TrackedEvent } from '../sandbox/doors.ts';
import { startBank } from '../sandbox/serving/startBank.ts';
import { actAsCustomers } from './asCustomers.ts';
import { film, type Sight, throughCamera } from './camera/film.ts';

/** The doors of a practice bank, as sandbox/doors.ts lists them. */
export class PracticeBank {
  readonly url: string;
  /** How many a customer had been sent when the journey took the last one. */
  readonly #codes = new Map<string, number>();

  constructor(url: string) {
    this.url = url;
  }

  /** Back to the first state, but for the game that rises over the home after every payment. Every journey begins here. */
  async reset() {
    this.#codes.clear();
    await this.#post('reset');
    await this.flow('all_promotions', false);
  }
  /** What the bank sent the customer, the newest first. */
  outbox = (customer = 'cliente') => this.#get<OutboxMessage[]>(`outbox?customer=${customer}`);
  /** What the app sent, the newest first: all of it, or the calls of one path, "api/v1/transfer". */
  requests = (path = '') => this.#get<LoggedRequest[]>(`requests?path=${path}`);
  /** What the app reported to one analytics sink, the newest first. */
  events = async (sink: string) => (await this.#get<Record<string, TrackedEvent[]>>('events'))[sink] ?? [];
  /** The next calls of a path fail, come late or never answer. */
  fault = (fault: Fault) => this.#post('faults', fault);
  /** Moves the bank's time. Going back starts its books anew. */
  clock = (now: Date) => this.#post('clock', { now });
  /** Switches a feature off, or on again. */
  flow = (flow: string, enabled: boolean) => this.#post('flows', { flow, enabled });
  /** Turns on what an area offers on the bank's start page. */
  turn = (name: string, on = true) => this.#post('switches', { name, on });
  /** Sends the customer a notification. */
  notify = (message: Pick<InboxMessage, 'title' | 'message' | 'link'>, customer = 'cliente') =>
    this.#post(`inbox?customer=${customer}`, message);

  /** The code that the customer was sent last; waits for one that the journey hasn't used yet. */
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
  /** The folder of the export that is tried; E2E_APP names another one than the app's. */
  app: string;
  /** What lies before the browser's camera: `test.use(seeing(…))`. */
  sight: Sight | undefined;
  bank: PracticeBank;
  /** What went wrong in the page without showing. A journey may empty it if it provoked that itself. */
  problems: string[];
};

/** What the journeys of one worker share. One that needed a browser of its own would make the worker start anew. */
type Own = {
  bankOf: (app: string) => Promise<PracticeBank>;
  /** The film that the browser's camera sees. It reads the file anew whenever it starts. */
  lens: string;
};

/**
 * `test` for journeys: the exported app, on a bank that nobody else uses and that starts afresh for each of them.
 * An error in the page fails the journey.
 */
export const test = base.extend<Journey, Own>({
  app: [process.env.E2E_APP ?? 'dist', { option: true }],

  bankOf: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads what a fixture needs from this pattern
    async ({}, use, { parallelIndex }) => {
      const banks = new Map<string, ReturnType<typeof startBank>>();
      await use(async (app) => {
        // Any free port, unless somebody wants to look at the banks while they run.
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
    { auto: true }, // before any hook logs in
  ],

  baseURL: ({ bank }, use) => use(bank.url),

  lens: [
    // biome-ignore lint/correctness/noEmptyPattern: as above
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
