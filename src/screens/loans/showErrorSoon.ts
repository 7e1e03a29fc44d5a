import { showGenericError } from '@/store/showGenericError';
import { timeout } from '@/utils/wait';

/** The usual error sheet, once whatever covers the page has left. */
export async function showErrorSoon(): Promise<void> {
  await timeout(500);
  showGenericError();
}
