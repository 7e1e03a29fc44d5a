import { bringFeature } from '@/navigation/lateFeatures';
import { noop } from '@/utils/noop';

import { openingTab } from './openingTab';

/** Loads the code that is needed after the login, while the customer types. */
export async function preload(): Promise<void> {
  await Promise.all([import('@/screens/session/logIn'), bringFeature('HomeStack')]);
  await bringFeature('GenericStack');
  await bringFeature('LoginStack');
  await openingTab.bring().catch(noop);
}
