import { copy } from './clipboard';
import { documents } from './documents';
import { saveFile } from './saveFile';
import { toastHost } from './toastHost';

/** Opens the browser's share sheet. Resolves to `false` if it refuses, as when the press was too long ago. */
async function offer(data: ShareData): Promise<boolean> {
  if (!navigator.canShare?.(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError'; // the customer dismissed the sheet
  }
}

export async function shareFile(path: string, title: string): Promise<void> {
  const file = documents.get(path);
  if (!file) throw new Error(`Nothing to share at ${path}`);
  if (!(await offer({ files: [file], title }))) saveFile(file);
}

export async function shareText(message: string): Promise<void> {
  if (!(await offer({ text: message }))) toastHost.current?.showCopied(await copy(message));
}
