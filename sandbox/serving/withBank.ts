import { once } from 'node:events';
import { watch } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { forward } from './forward.ts';
import { type Handover, type RunningBank, startBank } from './startBank.ts';
import { welcome } from './welcome.ts';

type Middleware = (incoming: IncomingMessage, outgoing: ServerResponse, next: () => void) => void;

const THIS_MACHINE = /^(::1|(::ffff:)?127\..+)$/;
const BANKS_OWN = /^\/(lumonet|onboarding\/api|sandbox)(\/|\?|$)/;

/**
 * Puts the practice bank in front of the development server. The bank restarts when one of its files changes, and when
 * its process has ended.
 */
export function withBank(metro: Middleware, port: number): Middleware {
  let bank = start();
  bank.then(() => console.log(welcome(`http://localhost:${port}`)), console.error);

  const folder = fileURLToPath(new URL('..', import.meta.url));
  let startedAt = Date.now();
  let pause: NodeJS.Timeout | undefined;
  let watcher = watch(folder, { recursive: true }, onChange);

  async function onChange(event: string, file: string | null) {
    // Windows also reports files that were only read.
    if (process.platform === 'win32' && event === 'change' && file) {
      const stats = await stat(join(folder, file)).catch(() => undefined); // fails for a locked file
      if (stats && stats.mtimeMs < startedAt) return;
    }
    clearTimeout(pause);
    pause = setTimeout(() => {
      // On Linux, Node.js loses sight of a file that an editor has replaced with a new one.
      if (process.platform === 'linux') {
        watcher.close();
        watcher = watch(folder, { recursive: true }, onChange);
      }
      startedAt = Date.now();
      bank = replace(bank, start);
      bank.catch(console.error);
    }, 200);
  }

  async function start(): Promise<RunningBank> {
    const started = await startBank();
    started.process.once('exit', async (code, signal) => {
      const isReplaced = (await bank.catch(() => undefined)) !== started;
      // Ctrl+C ends the development server, too, so that no new bank is needed.
      if (isReplaced || signal === 'SIGINT') return;
      console.error(`The practice bank has ended (${signal ?? code}). A new one starts as on the first day.`);
      bank = start();
      bank.catch(console.error);
    });
    return started;
  }

  return (incoming, outgoing, next) => {
    if (!BANKS_OWN.test(incoming.url ?? '')) return metro(incoming, outgoing, next);
    // The development server is open to the whole network, for phones. The bank isn't: it shows customers' codes.
    if (!THIS_MACHINE.test(incoming.socket.remoteAddress ?? '')) return outgoing.writeHead(403).end();
    bank.then(
      ({ url }) => forward(url, incoming, outgoing),
      () => outgoing.writeHead(503).end('The practice bank does not start: see the log.'),
    );
  };
}

/** Replaces the running bank with a new one. Sessions stay open; money and messages go back to their first state. */
async function replace(before: Promise<RunningBank>, start: () => Promise<RunningBank>) {
  const old = await before.catch(() => undefined);
  try {
    const fresh = await start();
    if (old?.process.connected) {
      old.process.send({});
      const [{ sessions }] = (await once(old.process, 'message')) as [Handover];
      fresh.process.send({ sessions });
      old.stop();
    }
    return fresh;
  } catch (error) {
    // The files are probably being edited: keep the old bank until they load again.
    if (old?.process.connected) return old;
    throw error;
  }
}
