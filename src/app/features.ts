import type { ComponentType } from 'react';

import type { GenericStackParams } from '@/navigation/GenericStackParams';
import type { HomeTabs } from '@/navigation/homeTabs';
import { lazyStack } from '@/navigation/lazyStack';
import type { RootStackParams } from '@/navigation/RootStackParams';

// biome-ignore lint/suspicious/noExplicitAny: each screen names its own props
export type AnyScreen = ComponentType<any>;

/**
 * The features that exist, one line each, loaded when they are first opened:
 * `TransferStack: lazyStack(() => import('@/screens/transfers/TransferStack')),`
 */
export const rootFeatures: Partial<Record<keyof RootStackParams, AnyScreen>> = {
  HomeStack: lazyStack(() => import('@/screens/accounts/HomeStack')),
};

/** The screens that features put into the generic stack, in the same way. */
export const genericFeatures: Partial<Record<keyof GenericStackParams, AnyScreen>> = {};

/** What the home's tabs open beside the accounts. */
export const homeTabs: HomeTabs = { Transfer: rootFeatures.TransferStack };
