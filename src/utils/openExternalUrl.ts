import { openUrl } from '@/platform/open';

/** Opens an address that came from outside. It may only lead to a page, not into other apps or ours. */
export async function openExternalUrl(written: string): Promise<void> {
  const address = written.replace(/^www\./i, 'https://$&');
  if (/^https?:\/\//i.test(address)) await openUrl(address);
}
