import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each feature has its own props
type AnyStack = ComponentType<any>;

/** The stacks of other features that the home shows in its tabs. */
export type HomeTabs = Record<'Transfer' | 'CreditCard', AnyStack>;

let tabs: HomeTabs;

/** Registers the stacks. Called once at the start, because features can't import each other. */
export function setHomeTabs(stacks: HomeTabs): void {
  tabs = stacks;
}

export const getHomeTabs = (): HomeTabs => tabs;
