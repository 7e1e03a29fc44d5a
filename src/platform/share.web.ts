import { copy } from './clipboard';
import { documents } from './documents';
import { saveFile } from './saveFile';
import { toastHost } from './toastHost';

/** Whether the browser took it. It refuses when the press that asked for it is too long ago. */
async function offer(data: ShareData): Promise<boolean> {
  if (!navigator.canShare?.(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError'; // dismissed
  }
}

export async function shareFile(path: string, title: string): Promise<void> {
  const file = documents.get(path);
  if (!file) throw new Error(`Nothing to share at ${path}`);
  if (!(await offer({ files: [file], title }))) saveFile(file);
}

export async function shareText(message: string): Promise<void> {
  if (await offer({ text: message })) return;
  if (await copy(message)) toastHost.current?.showCopied();
}
