import type { Locator, Page } from '@playwright/test';

import type { PracticeBank } from '../fixtures.ts';

/** The page, or the sheet that lies over it. */
export type Place = Page | Locator;

export type Step = {
  at: (place: Place) => Locator;
  act: (found: Locator, bank: PracticeBank) => Promise<unknown>;
  /** The customer gives up after this many tries. Default: six. */
  most?: number;
};

/** Loads data from the bank as the customer. Planned faults don't affect it. */
// biome-ignore lint/suspicious/noExplicitAny: an answer of the bank, of which each journey reads two fields
export type Ask = (path: string) => Promise<any>;

export type Journey = {
  /** The customer takes the first of these steps that is possible, so list the last screen's first. See `steps.ts`. */
  steps: Step[];
  /** Finds what is visible once the journey is over. */
  end: (page: Page) => Locator;
  /** Opens the page where the journey begins. Default: logs in and stays at the home. */
  begin?: (page: Page) => Promise<void>;
  /** The journey begins before the login, so that the login's calls fail, too. */
  fromLogin?: true;
  /**
   * The calls without which the operation is impossible, each with what it is for: `{ 'POST transfer': 'is the order' }`.
   * While any other service is down, the journey must still reach its end. `'GET help answers 500 for good'` names a call
   * that is only needed while it fails in that way.
   */
  needs?: Record<string, string>;
  /** How long a loader may stay when nothing goes wrong. Default: twenty seconds. */
  longestLoaderMs?: number;
  /** Returns the bank's records of the journey's only order. Needed wherever money moves, to notice double payments. */
  held?: (ask: Ask) => Promise<unknown[]>;
  /** Data that the bank must have at the end: for each path to load, a part of the expected answer. */
  entered?: Record<string, Record<string, unknown> | object[]>;
};
