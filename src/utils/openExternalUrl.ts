import { openUrl } from '@/platform/open';

/** Opens an address that came from outside. It may only lead to a page, not into other apps or ours. */
export async function openExternalUrl(address: string): Promise<void> {
  if (/^https?:\/\//i.test(address)) await openUrl(address);
}
