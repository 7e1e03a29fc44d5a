import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each feature names its own props
type AnyStack = ComponentType<any>;

/** The stacks that other features put behind the home's tabs. */
export type HomeTabs = Record<'Transfer' | 'CreditCard', AnyStack>;

let tabs: HomeTabs;

/** Called once by the root, because features import nothing from each other. */
export function setHomeTabs(stacks: HomeTabs): void {
  tabs = stacks;
}

export const getHomeTabs = (): HomeTabs => tabs;
