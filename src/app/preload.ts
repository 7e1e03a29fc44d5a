import { bringFeature } from '@/navigation/lateFeatures';
import { noop } from '@/utils/noop';

import { openingTab } from './openingTab';

/** What the customer needs next arrives while they type. */
export async function preload(): Promise<void> {
  await Promise.all([import('@/screens/session/logIn'), bringFeature('HomeStack')]);
  await bringFeature('GenericStack');
  await bringFeature('LoginStack');
  await openingTab.bring().catch(noop);
}
