import type { ComponentType } from 'react';

import type { TextKey } from '@/i18n/getText';
import { idle } from '@/utils/idle';
import { noop } from '@/utils/noop';

import type { GenericStackParams } from './GenericStackParams';
import type { RootStackParams } from './RootStackParams';

// biome-ignore lint/suspicious/noExplicitAny: each screen names its own props
export type AnyScreen = ComponentType<any> & { bring?: () => Promise<unknown>; title?: TextKey | undefined };
type Features = Record<keyof RootStackParams | 'CreditCard', AnyScreen> &
  Partial<Record<keyof GenericStackParams, AnyScreen>>;
type RouteName = keyof Features;

let features = {} as Features;
let notAhead: readonly RouteName[] = [];

/** Registers all features. Called once at the start. Those in `fetchedWhenOpened` aren't preloaded by the home. */
export function setFeatures(all: Features, fetchedWhenOpened: readonly RouteName[]): void {
  features = all;
  notAhead = fetchedWhenOpened;
}

/** Returns a feature's screen, since features can't import each other. */
export const screenOf = <Name extends RouteName>(name: Name): Features[Name] => features[name];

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
