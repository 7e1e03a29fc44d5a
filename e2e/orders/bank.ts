import { createApp } from '../../sandbox/createApp.ts';
import { customerSeeds } from '../../sandbox/customers.ts';
import { outsideTime } from './clock.ts';
import type { Answer } from './Network.ts';

export type SimulatedBank = Awaited<ReturnType<typeof openBank>>;

/** Opens a practice bank. Call `reset` before each run. */
export async function openBank() {
  const customers = [...customerSeeds];
  // Two years of movements take time, and no order needs them.
  for (const { accounts } of customers) for (const account of accounts) delete account.lived;
  const { app, current } = await createApp();
  const ask = (url: string, request: RequestInit) =>
    outsideTime(async (): Promise<Answer> => {
      const response = await app.request(url, request);
      return { status: response.status, text: await response.text() };
    });

  return {
    current,
    answer: ask,
    /** Puts everything back to its first state, with this customer only: with all of them, each run would take longer. */
    reset(username: string) {
      const played = customers.filter((each) => each.username === username);
      customerSeeds.splice(0, Number.POSITIVE_INFINITY, ...played);
      current().sessions.open.clear();
      return ask('/sandbox/reset', { method: 'POST' });
    },
    /** Sends a code by e-mail and reads it there. */
    codeFor(username: string): string {
      current().codes.send(username, 'EMAIL');
      return String(current().outbox.messages[0]?.code);
    },
    /** How often money has moved on the customer's accounts. */
    movementsOf: (username: string) =>
      current()
        .ledger.of(username)
        .reduce((count, { movements }) => count + movements.length, 0),
    /** A shop debits the customer's account, unless the order then lacks money. */
    debit(owner: string, amount: number) {
      const account = current().ledger.find({ owner, currency: 'ARS' });
      const cents = Math.round(amount * 100);
      if (cents > 0 && 2 * cents <= account.balance)
        current().ledger.move({ amount: cents, from: { account, kind: 'purchase', description: 'Kiosco' } });
    },
  };
}
