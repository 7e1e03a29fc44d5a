import { bringFeature } from '@/navigation/lateFeatures';

/** What the customer needs next arrives while they type. */
export async function preload(): Promise<void> {
  await Promise.all([import('@/screens/session/logIn'), bringFeature('HomeStack')]);
  await bringFeature('GenericStack');
  await bringFeature('LoginStack');
}
