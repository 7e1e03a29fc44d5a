import { STATUS_CODES } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import type { Fault } from '../doors.ts';
import type { Area } from './area.ts';
import { authorise } from './authorise.ts';
import type { Bank } from './Bank.ts';
import { Call } from './Call.ts';
import { logRequest } from './logRequest.ts';
import { meetFault } from './meetFault.ts';
import { onePerUnit } from './onePerUnit.ts';
import { Refusal } from './Refusal.ts';
import { checkXsrf, giveXsrf } from './xsrf.ts';

type Answer = { status: number; body: unknown };
type Outcome = Answer & { fault: Fault | undefined };
type Routed = Context<{ Bindings: HttpBindings }>;

/** The average time for an answer. `BANK_SLOW=300` makes the practice bank as slow as a real one: 150 to 450 ms. */
const SLOW_MS = Number(process.env.BANK_SLOW ?? 0);
/** Below these paths, unknown calls get a 404. Other paths in "/onboarding/" open the app, from links in e-mails. */
const UNKNOWN = { lumonet: '/lumonet/*', onboarding: '/onboarding/api/*' };

/** Serves the areas' routes under "/lumonet/" and "/onboarding/". Checks and logs each call. */
export function serveAreas(app: Hono<{ Bindings: HttpBindings }>, areas: Area[], current: () => Bank) {
  for (const base of ['lumonet', 'onboarding'] as const) {
    const routes = areas.filter((area) => area.base === base).flatMap((area) => area.routes);
    // "debit-cards/terms" must come before "debit-cards/:token", even if another area has it.
    routes.sort(([a], [b]) => (rank(a) < rank(b) ? -1 : 1));
    for (const [route, answer] of routes) {
      const [method = '', path = ''] = route.split(' ');
      app.on(method, `/${base}/${path}`, (context) => serve(context, base, current(), answer));
    }
    app.all(UNKNOWN[base], (context) =>
      serve(context, base, current(), () => {
        throw new Refusal(
          404,
          'NOT_FOUND',
          `The practice bank has no ${context.req.method} ${context.req.path}`,
        );
      }),
    );
  }
}

// Sorts parameters after all letters.
const rank = (route: string) => route.replace(/:\w+/g, '~');

async function serve(
  context: Routed,
  base: 'lumonet' | 'onboarding',
  bank: Bank,
  answer: (call: Call) => unknown,
) {
  const text = await context.req.text();
  const { status, body, fault } = await onePerUnit(bank, unitOf(context), () =>
    meet(context, base, bank, parse(text), answer),
  );
  if (SLOW_MS > 0) await wait(SLOW_MS * (0.5 + Math.random()));
  if (fault?.drop) {
    context.env.incoming.socket.destroy();
    return context.body(null);
  }
  giveXsrf(context);
  context.header('Cache-Control', 'no-store');
  if (body === undefined) return context.body('', status as ContentfulStatusCode);
  if (fault && typeof body === 'string') return context.html(body, status as ContentfulStatusCode);
  return context.json(body, status as ContentfulStatusCode);
}

/** Identifies the unit of work of a call. The same id from another customer or for another path is another unit. */
function unitOf({ req }: Routed) {
  const unit = req.header('x-uow');
  return unit && [req.method, req.url, req.header('authorization'), unit].join(' ');
}

async function meet(
  context: Routed,
  base: 'lumonet' | 'onboarding',
  bank: Bank,
  body: unknown,
  answer: (call: Call) => unknown,
): Promise<Outcome> {
  const path = context.req.path.replace(`/${base}/`, '');
  const entry = logRequest(bank, context, path, body);
  const params = context.req.param();
  const carryOut = () =>
    answerOf(() => {
      checkXsrf(context);
      const session = authorise(bank, base, path, context.req.header('authorization'));
      return answer(new Call(context, params, bank, body, session));
    });

  const fault = meetFault(bank, context.req.method, path);
  if (fault?.delayMs) await wait(fault.delayMs);
  bank.clock.runDue();
  const outcome = fault ? await spoil(fault, carryOut) : await carryOut();
  if (!fault?.drop) entry.status = outcome.status;
  return { ...outcome, fault };
}

async function answerOf(carryOut: () => unknown): Promise<Answer> {
  try {
    return { status: 200, body: await carryOut() };
  } catch (error) {
    if (error instanceof Refusal) return { status: error.status, body: errorBody(error) };
    console.error(error);
    return { status: 500, body: errorBody(new Refusal(500, 'INTERNAL_ERROR')) };
  }
}

async function spoil(
  { status, body, fields, drop, carriedOut, carriedOutAfterMs }: Fault,
  carryOut: () => Promise<Answer>,
): Promise<Answer> {
  const isSpoilt = drop || status !== undefined || body !== undefined;
  if (!isSpoilt) {
    const answer = await carryOut();
    return fields && answer.body !== undefined
      ? { ...answer, body: withFields(answer.body, fields) }
      : answer;
  }
  if (carriedOutAfterMs) void wait(carriedOutAfterMs).then(carryOut);
  else if (carriedOut) await carryOut();
  const refusal = new Refusal(status ?? 0, 'FAULT', 'Asked for at /sandbox/faults');
  return { status: status ?? 200, body: body ?? errorBody(refusal) };
}

const withFields = (body: unknown, fields: Record<string, unknown>): unknown =>
  JSON.parse(JSON.stringify(body), (name, value) => (name in fields ? fields[name] : value));

/** Returns the body of an error. Some features of the app read its status as a word, such as "CONFLICT". */
const errorBody = ({ status, code, message, data }: Refusal) => ({
  status: STATUS_CODES[status]?.toUpperCase().replaceAll(' ', '_'),
  code,
  errorCode: code,
  message,
  data,
});

/** Parses a body as JSON, or returns its text. Drops fields that would replace built-in methods, such as "toString". */
function parse(text: string): unknown {
  try {
    return JSON.parse(text, (name, value) => (name in Object.prototype ? undefined : value));
  } catch {
    return text || undefined;
  }
}
