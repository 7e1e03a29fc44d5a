import { randomBytes } from 'node:crypto';

// Longer than the app's own time-out, which is the one that people should meet.
const IDLE = 30 * 60 * 1000;

/** `device` is the customer's phone, under the name that the login gave it. */
export type OpenSession = { username: string; device: string; lastCall: number };

/**
 * Who is logged in. A token dies at logout, or when nobody used it for half an hour. That is counted in real time: moving
 * the bank's clock logs nobody out.
 */
export class Sessions {
  readonly open = new Map<string, OpenSession>();
  /** Who has ever logged in. */
  readonly known = new Set<string>();

  /** Takes over the sessions of the bank before this one, as far as their customers exist here, too. */
  takeOver({ open }: Sessions, customers: readonly { username: string }[]) {
    for (const [token, session] of open)
      if (customers.some(({ username }) => username === session.username)) this.open.set(token, session);
  }

  start(username: string, device = '') {
    const token = randomBytes(32).toString('base64url');
    this.known.add(username);
    this.open.set(token, { username, device, lastCall: Date.now() });
    return token;
  }

  /** Who calls with a live token, and from where. */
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
