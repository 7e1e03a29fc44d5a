import { test } from '../fixtures.ts';
import type { Journey } from './Journey.ts';
import { type Call, playThrough, type Trouble } from './playThrough.ts';

/** The ways in which a call goes wrong. With `forGood`, one service is down for as long as the customer tries. */
const faults: Record<string, Trouble & { onlyWrites?: true; forGood?: true }> = {
  'is carried out, its answer lost': { drop: true, carriedOut: true, onlyWrites: true },
  'is carried out late, and the next questions fail, too': {
    drop: true,
    carriedOutAfterMs: 6000,
    next: { method: 'GET', path: '**', times: 3, status: 503 },
    onlyWrites: true,
  },
  'is carried out very late, and the app started again meanwhile': {
    drop: true,
    carriedOutAfterMs: 15_000,
    startsAnew: true,
    onlyWrites: true,
  },
  'is carried out a minute late': { drop: true, carriedOutAfterMs: 60_000, onlyWrites: true },
  'answers a minute late': { delayMs: 60_000, onlyWrites: true },
  'never arrives, and the answer to the next one is lost': {
    drop: true,
    again: { drop: true, carriedOut: true },
    onlyWrites: true,
  },
  'breaks off': { drop: true },
  'answers 500': { status: 500 },
  'answers a page': { status: 200, body: '<!doctype html><html><body>Estamos trabajando</body></html>' },
  'comes 4 s late': { delayMs: 4000 },
  'answers 500 for good': { status: 500, forGood: true, times: 9999 },
  'never answers': { delayMs: 600_000, forGood: true, times: 9999 },
};

/** What every order with a code needs: see `needs` in `Journey`. */
const needsOfAll = { 'GET second-factor/send': 'sends the code' };

const nameOf = ({ method, path, nth }: Call) =>
  `${method} ${path.replace('api/v1/', '')}${nth > 1 ? ` (${nth})` : ''}`;

/**
 * Plays a journey once for each of its calls and each way in which that call can fail. The journey must always reach
 * its end, never report a success as a failure or the other way round, and never pay twice. A service that is down for
 * good must not stop it either, unless the journey names it in `needs`.
 *
 * `FAULTS_CALL=limit` plays only the calls with that in their name ("POST transfer", without "api/v1/"), and
 * `FAULTS_PICTURES=folder` keeps a picture of each shortcoming.
 */
export function everyCallFails(name: string, journey: Journey) {
  const needs: Record<string, string> = { ...needsOfAll, ...journey.needs };
  const isNeeded = (call: string, kind: string) => Boolean(needs[call] ?? needs[`${call} ${kind}`]);
  for (const [kind, { onlyWrites, forGood, ...trouble }] of Object.entries(faults)) {
    test(`${name}, when a call ${kind}`, async ({ browser, bank }, info) => {
      const clean = await playThrough(browser, bank, journey);
      const bad = [...clean.shortcomings, ...clean.told].map((what) => `without any fault: ${what}`);
      const calls = clean.calls
        .filter(({ method }) => !onlyWrites || method !== 'GET')
        .filter((call) => !forGood || (call.nth === 1 && !isNeeded(nameOf(call), kind)))
        .filter((call) => new RegExp(process.env.FAULTS_CALL ?? '').test(nameOf(call)));
      const lines: string[] = [];
      for (const call of calls) {
        const { told, shortcomings } = await playThrough(browser, bank, journey, { call, trouble });
        for (const what of shortcomings) bad.push(`${nameOf(call)}: ${what}`);
        lines.push(`    ${shortcomings.length ? '✗' : '·'} ${nameOf(call)}  ${told.join(' | ')}`);
      }
      console.log([`${name}, ${kind}: ${calls.length} calls, ${bad.length} fell short`, ...lines].join('\n'));
      if (bad.length > 0) throw new Error(bad.join('\n'));
      info.skip(calls.length === 0, 'No call went wrong, so nothing is proved');
    });
  }
}
