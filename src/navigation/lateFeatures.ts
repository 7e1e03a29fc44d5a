import { idle } from '@/utils/idle';
import { noop } from '@/utils/noop';

import type { GenericStackParams } from './GenericStackParams';
import type { RootStackParams } from './RootStackParams';

type RouteName = keyof RootStackParams | keyof GenericStackParams | 'CreditCard';
type Features = Partial<Record<RouteName, { bring?: () => Promise<unknown> }>>;

let features: Features = {};

/** Called once by the root. */
export function setFeatures(all: Features): void {
  features = all;
}

/** Fetches the code of a feature, so that it opens at once. One that can't be fetched asks again when it is opened. */
export async function bringFeature(name: RouteName): Promise<void> {
  await features[name]?.bring?.().catch(noop);
}

/** The same for all of them, one by one, while the customer looks at something else. */
export async function bringFeatures(): Promise<void> {
  for (const name of Object.keys(features) as RouteName[]) {
    await idle();
    await bringFeature(name);
  }
}
