import { useEffect } from 'react';

import { isRooted } from '@/platform/integrity';
import SessionStore from '@/store/SessionStore';

async function check(): Promise<void> {
  SessionStore.isRoot = await isRooted().catch(() => false);
}

/** Draws nothing: what it finds travels with every request. */
export function DeviceIntegrityCheck() {
  useEffect(() => void check(), []);
  return null;
}
