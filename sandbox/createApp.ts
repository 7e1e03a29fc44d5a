import { readdir } from 'node:fs/promises';

import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';

import { serveDoors } from './doors/serveDoors.ts';
import type { Area } from './frame/area.ts';
import { Bank } from './frame/Bank.ts';
import { serveAreas } from './frame/serveAreas.ts';

/** Maximum size of a request in bytes: enough for three documents of 5 MB in Base64. */
const LARGEST = 24_000_000;
const AREAS = new URL('./areas/', import.meta.url);

/** Creates the practice bank as a web application. */
export async function createApp() {
  const areas = await loadAreas();
  let bank = new Bank(areas);
  const app = new Hono<{ Bindings: HttpBindings }>();
  // Refuses changes from pages of another origin, and every call to a foreign host name that points to this machine.
  app.use(async ({ req, body }, next) => {
    const { host } = new URL(req.url);
    // Some proxies of cloud environments keep the page's origin, others replace it with https://localhost:8081.
    const sender = req.header('origin')?.replace(/^https?:\/\//, '') ?? host;
    const isForeign = req.method !== 'GET' && ![host, req.header('x-forwarded-host')].includes(sender);
    const isHere = /^(localhost|127\.0\.0\.1|10\.0\.2\.2)(:|$)/.test(host);
    if (isForeign || !isHere) return body(null, 403);
    return next();
  });
  app.use(bodyLimit({ maxSize: LARGEST, onError: ({ body }) => body(null, 413) }));
  serveAreas(app, areas, () => bank);
  serveDoors(
    app,
    () => bank,
    (start) => {
      const { sessions } = bank;
      bank = new Bank(areas, start);
      bank.sessions.takeOver(sessions.open, bank.customers);
    },
  );
  return { app, current: () => bank };
}

/** Loads the areas. Skips a file that doesn't load, so that an unfinished one doesn't stop the whole bank. */
async function loadAreas(): Promise<Area[]> {
  const files = (await readdir(AREAS)).filter((file) => /^\w+\.ts$/.test(file));
  const loaded = await Promise.all(
    files.map(async (file) => {
      try {
        return Object.values(await import(new URL(file, AREAS).href));
      } catch (error) {
        console.error(`sandbox/areas/${file} is left out:`, error);
        return [];
      }
    }),
  );
  return loaded.flat().filter(isArea);
}

const isArea = (value: unknown): value is Area =>
  typeof value === 'object' && value !== null && 'routes' in value && 'of' in value;
