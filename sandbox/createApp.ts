import { readdir } from 'node:fs/promises';

import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';

import { serveDoors } from './doors/serveDoors.ts';
import type { Area } from './frame/area.ts';
import { Bank } from './frame/Bank.ts';
import { serveAreas } from './frame/serveAreas.ts';

/** Three documents of 5 MB, as the app writes them. */
const LARGEST = 24_000_000;
const AREAS = new URL('./areas/', import.meta.url);

/** The practice bank as a web application. */
export async function createApp() {
  const areas = await loadAreas();
  let bank = new Bank(areas);
  const app = new Hono<{ Bindings: HttpBindings }>();
  // Pages that aren't the bank's own, at another port perhaps, order nothing; names made to point here get nothing.
  app.use(async ({ req, body }, next) => {
    const { host, origin } = new URL(req.url);
    const isForeign = req.method !== 'GET' && (req.header('origin') ?? origin) !== origin;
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
      bank.sessions.takeOver(sessions, bank.customers);
    },
  );
  return { app, current: () => bank };
}

/** A file that doesn't load costs its own calls, not everybody's bank: many people may be at work here. */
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
