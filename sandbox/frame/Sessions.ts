import { randomBytes } from 'node:crypto';

import type { Clock } from './Clock.ts';

// Longer than the app's own time-out, which is the one that people should meet.
const IDLE = 30 * 60 * 1000;

export type OpenSession = { username: string; lastCall: number };

/** Who is logged in. A token dies at logout, or when nobody used it for half an hour of the bank's time. */
export class Sessions {
  readonly open = new Map<string, OpenSession>();
  /** Who has ever logged in. */
  readonly known = new Set<string>();
  #clock: Clock;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  start(username: string) {
    const token = randomBytes(32).toString('base64url');
    this.known.add(username);
    this.open.set(token, { username, lastCall: this.#clock.now().getTime() });
    return token;
  }

  /** The user name behind a live token. */
  use(token: string) {
    const session = this.open.get(token);
    if (!session) return undefined;
    const now = this.#clock.now().getTime();
    if (now - session.lastCall > IDLE) {
      this.open.delete(token);
      return undefined;
    }
    session.lastCall = now;
    return session.username;
  }

  end(token: string) {
    this.open.delete(token);
  }

  endAll(username: string) {
    for (const [token, session] of this.open) if (session.username === username) this.open.delete(token);
  }
}
