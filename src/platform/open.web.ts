import type { MailChooserTexts } from './open';
import { practiceBankUrl } from './practiceBank';

const ALLOWED = /^(https?|tel|mailto):/i;

/** Opens a URL in a new tab. Browsers only allow this during a press. */
export async function openUrl(url: string): Promise<void> {
  if (!ALLOWED.test(url)) return;
  const link = document.createElement('a');
  link.href = url;
  link.target = /^http/i.test(url) ? '_blank' : '_self';
  link.rel = 'noopener noreferrer';
  link.click();
}

/** Loads the page anew: a browser has no store for the app, but gets its newest version with every visit. */
export const openStore = async (_page: string): Promise<void> => window.location.reload();

/** Browsers have no settings page that the app could open. */
export const hasSettings = false;
export const offersSettings = false;
export const openSettings = async () => false;

/** Opens the practice bank's front page, which shows its customers' mails. */
export const openMailChooser = (_texts: MailChooserTexts): Promise<void> =>
  openUrl(practiceBankUrl ?? 'mailto:');

export const checkAppInstalled = async (_packageName: string): Promise<boolean> => false;
export function launcherApp(_packageName: string): void {}
