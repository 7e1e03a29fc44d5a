import type { Context } from 'hono';

import { clients } from './authorise.ts';
import type { Bank } from './Bank.ts';

const KEPT = 500;
const LONGEST = 500;
const LARGEST = 20_000;
const SECRET = /password|token|secret|pin$|cvv|publickey|privatedata|cardnumber/i;
/** Whether a field holds a one-time code. Companies and devices have codes, too, but with another length. */
const isSentCode = (name: string, value: unknown) =>
  /^(verification)?code$/i.test(name) && /^\d{4,8}$/.test(String(value));

/** Logs a request with its secrets masked. Returns the entry, to which the caller adds the status. */
export function logRequest(bank: Bank, context: Context, path: string, body: unknown) {
  const entry = {
    method: context.req.method,
    path,
    query: mask(context.req.query()) as Record<string, string>,
    headers: Object.fromEntries(
      Object.entries(context.req.header()).map(([name, value]) => [name, maskHeader(name, value)]),
    ),
    body: keepable(mask(body)),
    status: 0,
    at: bank.clock.now().toISOString(),
  };
  bank.requests.unshift(entry);
  bank.requests.length = Math.min(bank.requests.length, KEPT);
  return entry;
}

/** Returns a copy of a body, or only its length if large. A shortened string would keep the original in memory. */
function keepable(body: unknown): unknown {
  const text = JSON.stringify(body) ?? 'null';
  return text.length > LARGEST ? `… (${text.length})` : JSON.parse(text);
}

function maskHeader(name: string, value: string) {
  if (name === 'authorization') return maskAuthorization(value);
  if (name === 'cookie') return value.replace(/=[^;]*/g, '=<hidden>');
  return /token|code|2fa/.test(name) && value ? '<hidden>' : value;
}

function maskAuthorization(value: string) {
  const { lumonet, onboarding } = clients();
  if (value === lumonet) return 'Basic <lumonet client>';
  if (value === onboarding) return 'Basic <onboarding client>';
  return value.replace(/^(\w+ ).+$/, '$1<token>');
}

/** Hides secrets and shortens long texts. An empty secret stays visible, to show that none was sent. */
function mask(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => mask(item, name));
  if (value && typeof value === 'object')
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, mask(item, key)]));
  if (value && (SECRET.test(name) || isSentCode(name, value))) return '<hidden>';
  return typeof value === 'string' && value.length > LONGEST
    ? `${value.slice(0, 60)}… (${value.length})`
    : value;
}
