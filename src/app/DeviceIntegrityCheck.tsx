import { useEffect } from 'react';

import { isRooted } from '@/platform/integrity';
import SessionStore from '@/store/SessionStore';

async function check(): Promise<void> {
  SessionStore.isRoot = await isRooted().catch(() => false);
}

/** Checks once whether the phone is rooted. Draws nothing: the result is sent with every request. */
export function DeviceIntegrityCheck() {
  useEffect(() => void check(), []);
  return null;
}
