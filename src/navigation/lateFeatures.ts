import { idle } from '@/utils/idle';
import { noop } from '@/utils/noop';

import type { GenericStackParams } from './GenericStackParams';
import type { RootStackParams } from './RootStackParams';

type RouteName = keyof RootStackParams | keyof GenericStackParams | 'CreditCard';
type Features = Partial<Record<RouteName, { bring?: () => Promise<unknown> }>>;

let features: Features = {};
let notAhead: readonly RouteName[] = [];

/** Called once by the root. `fetchedWhenOpened` names those that the home leaves out. */
export function setFeatures(all: Features, fetchedWhenOpened: readonly RouteName[]): void {
  features = all;
  notAhead = fetchedWhenOpened;
}

/** Fetches the code of a feature, so that it opens at once. One that can't be fetched asks again when it is opened. */
export async function bringFeature(name: RouteName): Promise<void> {
  await features[name]?.bring?.().catch(noop);
}

/** The same for all that a customer may open, one by one, while they look at something else. */
export async function bringFeatures(): Promise<void> {
  for (const name of Object.keys(features) as RouteName[]) {
    if (notAhead.includes(name)) continue;
    await idle();
    await bringFeature(name);
  }
}
