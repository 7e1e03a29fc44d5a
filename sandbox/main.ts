import { existsSync } from 'node:fs';
import { parseArgs } from 'node:util';

import { serve } from '@hono/node-server';
import { etag } from 'hono/etag';

import { createApp } from './createApp.ts';
import { appFiles } from './serving/appFiles.ts';
import type { Handover } from './serving/startBank.ts';
import { welcome } from './serving/welcome.ts';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8081' },
    // The folder of the exported app.
    app: { type: 'string', default: 'dist' },
  },
});

// A bank that another process started ends together with it.
process.on('disconnect', () => process.exit());
if (existsSync('.env')) process.loadEnvFile('.env');
const { app, current } = await createApp();
app.get('*', etag(), appFiles(values.app));

// Only this machine can reach the bank, since its start page shows every code that it sends.
serve({ fetch: app.fetch, hostname: '127.0.0.1', port: Number(values.port) }, ({ port }) => {
  const url = `http://localhost:${port}`;
  if (process.send) process.send({ url } satisfies Handover);
  else console.log(welcome(url));
});

// Hands the open sessions over to the bank that replaces this one, or takes them over from the one before.
process.on('message', ({ sessions }: Handover) => {
  const { customers, sessions: own } = current();
  if (!sessions) return void process.send?.({ sessions: [...own.open] } satisfies Handover);
  own.takeOver(sessions, customers);
});
