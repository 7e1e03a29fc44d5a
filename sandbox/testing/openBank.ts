import { mock } from 'node:test';

import { createApp } from '../createApp.ts';
import { dayOf, momentOf } from '../frame/calendar.ts';

export type OpenBank = Awaited<ReturnType<typeof openBank>>;

/** Opens a practice bank for tests. Its clock stands still at noon, so that some hours later is still the same day. */
export async function openBank() {
  mock.timers.enable({ apis: ['Date'], now: momentOf(dayOf(new Date()), 12) });
  process.loadEnvFile('.env');
  const { app, current } = await createApp();

  /** Logs a customer in. Returns a function for calls, which returns the answer, or the error code of a refusal. */
  function customer(username: string) {
    const authorization = `Bearer ${current().sessions.start(username)}`;
    return async (method: string, path: string, body?: object, headers = {}) => {
      const answer = await app.request(`/lumonet/api/v1/${path}`, {
        method,
        headers: { authorization, ...headers },
        ...(body && { body: JSON.stringify(body) }),
      });
      const text = await answer.text();
      const read = text ? JSON.parse(text) : undefined;
      return answer.ok ? read : read.code;
    };
  }

  return {
    current,
    customer,
    reset: async () => void (await app.request('/sandbox/reset', { method: 'POST' })),
    /** Sends a customer a new code by e-mail, and returns it. */
    emailed: (username: string) => {
      current().codes.send(username, 'EMAIL');
      return current().outbox.messages[0]?.code;
    },
    daysLater: (days: number) =>
      current().clock.set(new Date(current().clock.now().getTime() + days * 86_400_000)),
    balance: (owner: string, currency: 'ARS' | 'USD') => current().ledger.find({ owner, currency }).balance,
  };
}
