import { getText } from '@/i18n/getText';
import { copy } from '@/platform/clipboard';
import { show } from '@/platform/toast';
import type { ToastPlace } from '@/platform/toastHost';

/** Copies a text and tells the customer in a short notice whether that worked. An empty text counts as not copied. */
export async function copyAndTell(
  text: string,
  { place, isSensitive = false }: { place?: ToastPlace; isSensitive?: boolean } = {},
): Promise<void> {
  const isCopied = text !== '' && (await copy(text, { isSensitive }));
  show(getText(isCopied ? 'copyAccountData.copied' : 'copyAccountData.notCopied'), false, place);
}
