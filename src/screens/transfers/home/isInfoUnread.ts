import { showInfoTransfer } from '@/constants/storageKeys';
import { getItem, setItem } from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

/** Whether this phone has yet to show what the bank says about transfers. From now on it counts as shown. */
export async function isInfoUnread(): Promise<boolean> {
  const seen = await getItem(showInfoTransfer);
  if (!SessionStore.help.transfers || (seen ?? '0') !== '0') return false;
  await setItem(showInfoTransfer, '1');
  return true;
}
