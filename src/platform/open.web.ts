import type { MailChooserTexts } from './open';
import { practicePage } from './practiceBank';

const ALLOWED = ['https:', 'http:', 'tel:', 'mailto:'];

/** Opens beside the app. Browsers allow it only while they handle a press. */
export async function openUrl(url: string): Promise<void> {
  if (!URL.canParse(url) || !ALLOWED.includes(new URL(url).protocol)) return;
  const link = document.createElement('a');
  link.href = url;
  link.target = /^http/i.test(url) ? '_blank' : '_self';
  link.rel = 'noopener noreferrer';
  link.click();
}

/** A page has no settings of its own in the browser. */
export const offersSettings = false;
export const openSettings = async () => false;

/** Customers of the practice bank get their mails on its front page. */
export const openMailChooser = (_texts: MailChooserTexts): Promise<void> =>
  openUrl(practicePage('') ?? 'mailto:');

export const checkAppInstalled = async (_packageName: string): Promise<boolean> => false;
export function launcherApp(_packageName: string): void {}
