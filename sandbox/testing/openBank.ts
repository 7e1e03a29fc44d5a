import { mock } from 'node:test';

import { createApp } from '../createApp.ts';
import { dayOf, momentOf } from '../frame/calendar.ts';

export type OpenBank = Awaited<ReturnType<typeof openBank>>;

/** A practice bank for tests of what it does for its customers. It is always noon, so that hours later is the same day. */
export async function openBank() {
  mock.timers.enable({ apis: ['Date'], now: momentOf(dayOf(new Date()), 12) });
  process.loadEnvFile('.env');
  const { app, current } = await createApp();

  /** Calls as a logged-in customer: the answer, or the code of the refusal. */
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
    /** A fresh code by e-mail. */
    emailed: (username: string) => {
      current().codes.send(username, 'EMAIL');
      return current().outbox.messages[0]?.code;
    },
    daysLater: (days: number) =>
      current().clock.set(new Date(current().clock.now().getTime() + days * 86_400_000)),
    balance: (owner: string, currency: 'ARS' | 'USD') => current().ledger.find({ owner, currency }).balance,
  };
}
