import { randomBytes } from 'node:crypto';

// Longer than the app's own time-out, so that the app is the one to log people out.
const IDLE = 30 * 60 * 1000;

/** `device` identifies the customer's phone, by the code that the login returned. */
export type OpenSession = { username: string; device: string; lastCall: number };

/**
 * The open sessions. A token expires at logout or after half an hour without a call, in real time: moving the bank's
 * clock logs nobody out.
 */
export class Sessions {
  readonly open = new Map<string, OpenSession>();
  /** The user names of all who have ever logged in. */
  readonly known = new Set<string>();

  /** Takes over the sessions of the bank before this one. Customers who opened their account there don't exist here. */
  takeOver(open: Iterable<[string, OpenSession]>, customers: readonly { username: string }[]) {
    for (const [token, session] of open)
      if (customers.some(({ username }) => username === session.username)) this.open.set(token, session);
  }

  start(username: string, device = '') {
    const token = randomBytes(32).toString('base64url');
    this.known.add(username);
    this.open.set(token, { username, device, lastCall: Date.now() });
    return token;
  }

  /** Returns the session of a token and keeps it alive. Returns `undefined` for an expired or unknown token. */
  use(token: string) {
    const session = this.open.get(token);
    if (!session) return undefined;
    const now = Date.now();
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
