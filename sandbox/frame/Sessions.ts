import { randomBytes } from 'node:crypto';

import type { Clock } from './Clock.ts';

// Longer than the app's own time-out, which is the one that people should meet.
const IDLE = 30 * 60 * 1000;

/** `device` is the customer's phone, under the name that the login gave it. */
export type OpenSession = { username: string; device: string; lastCall: number };

/** Who is logged in. A token dies at logout, or when nobody used it for half an hour of the bank's time. */
export class Sessions {
  readonly open = new Map<string, OpenSession>();
  /** Who has ever logged in. */
  readonly known = new Set<string>();
  #clock: Clock;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  start(username: string, device = '') {
    const token = randomBytes(32).toString('base64url');
    this.known.add(username);
    this.open.set(token, { username, device, lastCall: this.#clock.now().getTime() });
    return token;
  }

  /** Who calls with a live token, and from where. */
  use(token: string) {
    const session = this.open.get(token);
    if (!session) return undefined;
    const now = this.#clock.now().getTime();
    if (now - session.lastCall > IDLE) {
      this.open.delete(token);
      return undefined;
    }
    session.lastCall = now;
    return session;
  }

  end(token: string) {
    this.open.delete(token);
  }

  endAll(username: string) {
    for (const [token, session] of this.open) if (session.username === username) this.open.delete(token);
  }
}
