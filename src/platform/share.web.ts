import { copy } from './clipboard';
import { documents } from './documents';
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

function download(file: File): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000); // the browser still reads it
}

export async function shareFile(path: string, title: string): Promise<void> {
  const file = documents.get(path);
  if (!file) throw new Error(`Nothing to share at ${path}`);
  if (!(await offer({ files: [file], title }))) download(file);
}

export async function shareText(message: string): Promise<void> {
  if (await offer({ text: message })) return;
  if (await copy(message)) toastHost.current?.showCopied();
}
