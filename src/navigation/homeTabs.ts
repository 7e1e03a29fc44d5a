import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each feature names its own props
type AnyStack = ComponentType<any>;

/** The stacks that other features put behind the home's tabs. */
export type HomeTabs = Partial<Record<'Transfer' | 'CreditCard', AnyStack | undefined>>;

let tabs: HomeTabs = {};

/** Called once by the root, with the features that exist. */
export function setHomeTabs(existing: HomeTabs): void {
  tabs = existing;
}

export const getHomeTabs = (): HomeTabs => tabs;
