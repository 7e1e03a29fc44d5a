import { showInfoTransfer } from '@/constants/storageKeys';
import { getItem, setItem } from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

/** Returns whether to show the bank's notice about transfers, and marks it as shown. It appears once on each phone. */
export async function markInfoShown(): Promise<boolean> {
  const seen = await getItem(showInfoTransfer);
  if (!SessionStore.help.transfers || (seen ?? '0') !== '0') return false;
  await setItem(showInfoTransfer, '1');
  return true;
}
