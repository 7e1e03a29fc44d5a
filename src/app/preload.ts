import { loadTexts } from '@/i18n/loadTexts';
import { loadDrawings } from '@/theme/drawings/loadDrawings';

/** What the customer needs next arrives while they type. The home reads texts as it loads, so those come first. */
export async function preload(): Promise<void> {
  await Promise.all([import('@/screens/session/logIn'), loadTexts(), loadDrawings()]);
  await import('@/screens/accounts/HomeStack');
  await import('./GenericStack');
}
