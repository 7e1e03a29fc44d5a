import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';

import type { OpenSession } from '../frame/Sessions.ts';

/** A message between a practice bank and the process that started it. */
export type Handover = { url?: string; sessions?: [token: string, session: OpenSession][] };

export type RunningBank = { url: string; process: ChildProcess; stop: () => void };

type Options = {
  /** Default: any free port. */
  port?: number | undefined;
  /** The folder of the exported app. */
  app?: string | undefined;
};

/** Starts a practice bank in a process of its own, which ends together with the caller's. */
export async function startBank({ port = 0, app = 'dist' }: Options = {}): Promise<RunningBank> {
  const main = fileURLToPath(new URL('../main.ts', import.meta.url));
  const child = fork(main, ['--port', String(port), '--app', app], { execArgv: [] });
  const failed = once(child, 'exit').then(([code]) => {
    throw new Error(`The practice bank ended with code ${code}`);
  });
  const [{ url }] = (await Promise.race([once(child, 'message'), failed])) as [Handover];
  failed.catch(() => undefined);
  if (!url) throw new Error('The practice bank told no address');
  return { url, process: child, stop: () => child.kill() };
}
