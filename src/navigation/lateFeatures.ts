import { idle } from '@/utils/idle';
import { noop } from '@/utils/noop';

import type { GenericStackParams } from './GenericStackParams';
import type { RootStackParams } from './RootStackParams';

type RouteName = keyof RootStackParams | keyof GenericStackParams | 'CreditCard';
type Features = Partial<Record<RouteName, { bring?: () => Promise<unknown> }>>;

let features: Features = {};
let notAhead: readonly RouteName[] = [];

/** Registers all features. Called once at the start. Those in `fetchedWhenOpened` aren't preloaded by the home. */
export function setFeatures(all: Features, fetchedWhenOpened: readonly RouteName[]): void {
  features = all;
  notAhead = fetchedWhenOpened;
}

/** Preloads the code of a feature, so that it opens at once. After a failure it is loaded when the feature opens. */
export async function bringFeature(name: RouteName): Promise<void> {
  await features[name]?.bring?.().catch(noop);
}

/** Preloads the code of all features that a customer may open, one after the other while the app is idle. */
export async function bringFeatures(): Promise<void> {
  for (const name of Object.keys(features) as RouteName[]) {
    if (notAhead.includes(name)) continue;
    await idle();
    await bringFeature(name);
  }
}
