import { useSyncExternalStore } from 'react';

import type { SessionHelp } from './SessionHelp';
import SessionStore from './SessionStore';

const listeners = new Set<() => void>();

function listen(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Replaces the help texts and limits, also on the pages that are open. */
export function setHelp(help: SessionHelp): void {
  SessionStore.help = help;
  for (const listener of listeners) listener();
}

/** Returns the bank's help texts and limits, and redraws the caller if they load later. */
export const useHelp = (): SessionHelp => useSyncExternalStore(listen, () => SessionStore.help);
