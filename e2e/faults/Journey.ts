import type { Locator, Page } from '@playwright/test';

import type { PracticeBank } from '../fixtures.ts';

/** The page, or the sheet that lies over it. */
export type Place = Page | Locator;

export type Step = {
  at: (place: Place) => Locator;
  act: (found: Locator, bank: PracticeBank) => Promise<unknown>;
};

/** Asks the bank for what the app would get, past any fault. */
// biome-ignore lint/suspicious/noExplicitAny: an answer of the bank, of which each journey reads two fields
export type Ask = (path: string) => Promise<any>;

export type Journey = {
  /** What the customer does wherever it is possible: the last screen first. `steps.ts` has the usual ones. */
  steps: Step[];
  /** Shown when the journey is over. */
  end: (page: Page) => Locator;
  /** Logs in on the way to another place than the home. */
  begin?: (page: Page) => Promise<void>;
  /** Begins before the login, whose calls then go wrong, too. */
  fromLogin?: true;
  /** How long a loader may turn when nothing goes wrong. Default: twenty seconds. */
  longestLoaderMs?: number;
  /** What the bank holds of the journey's one order. Needed wherever money moves: it tells a payment made twice. */
  held?: (ask: Ask) => Promise<unknown[]>;
  /** What the bank must hold at the end: for each path that is asked, a part of the answer. */
  entered?: Record<string, Record<string, unknown> | object[]>;
};
