import { showInfoTransfer } from '@/constants/storageKeys';
import { getItem, setItem } from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

/** What the bank says about transfers counts as shown on this phone from now on. Tells whether it still has to be. */
export async function markInfoShown(): Promise<boolean> {
  const seen = await getItem(showInfoTransfer);
  if (!SessionStore.help.transfers || (seen ?? '0') !== '0') return false;
  await setItem(showInfoTransfer, '1');
  return true;
}
