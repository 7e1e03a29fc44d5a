import { createHash, randomBytes } from 'node:crypto';

import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';

import { Refusal } from './Refusal.ts';

const DEVICE = 'lumonet-device';
const tokenOf = (device: string) => createHash('sha256').update(`xsrf ${device}`).digest('base64url');

/** Refuses a change that another site might have sent: the browser adds cookies by itself, but not this header. */
export function checkXsrf(context: Context) {
  const device = getCookie(context, DEVICE);
  const isChange = !['GET', 'HEAD'].includes(context.req.method);
  if (isChange && device && context.req.header('x-xsrf-token') !== tokenOf(device))
    throw new Refusal(403, 'INVALID_XSRF_TOKEN');
}

/**
 * Sends the token to callers that didn't send a valid one. Its cookie comes directly after one that ends in `HttpOnly`,
 * where phones look for it.
 */
export function giveXsrf(context: Context) {
  const known = getCookie(context, DEVICE);
  if (known && context.req.header('x-xsrf-token') === tokenOf(known)) return;
  const device = known ?? randomBytes(16).toString('hex');
  const token = tokenOf(device);
  context.header('Set-Cookie', `${DEVICE}=${device}; Path=/; SameSite=Lax; HttpOnly`, { append: true });
  context.header('Set-Cookie', `XSRF-TOKEN=${token}; Path=/; SameSite=Lax`, { append: true });
}
