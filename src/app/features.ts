import type { ComponentType } from 'react';

import type { GenericStackParams } from '@/navigation/GenericStackParams';
import type { HomeTabs } from '@/navigation/homeTabs';
import { lazyStack } from '@/navigation/lazyStack';
import type { RootStackParams } from '@/navigation/RootStackParams';
import { RootStack } from '@/screens/session/RootStack';

// biome-ignore lint/suspicious/noExplicitAny: each screen names its own props
export type AnyScreen = ComponentType<any>;

/**
 * The features that exist, one line each, loaded when they are first opened:
 * `TransferStack: lazyStack(() => import('@/screens/transfers/TransferStack')),`
 */
export const rootFeatures: Partial<Record<keyof RootStackParams, AnyScreen>> = {
  RootStack, // drawn first, so it comes with the first download
  LoginStack: lazyStack(() => import('@/screens/session/LoginStack')),
  ForgotPasswordStep2Screen: lazyStack(() => import('@/screens/session/ForgotPasswordStep2Screen')),
  HomeStack: lazyStack(() => import('@/screens/accounts/HomeStack')),
  AdiStack: lazyStack(() => import('@/screens/accounts/AdiStack')),
  TransferStack: lazyStack(() => import('@/screens/transfers/TransferStack')),
  WOCStack: lazyStack(() => import('@/screens/cash/order/WOCStack')),
};

/** The screens that features put into the generic stack, in the same way. */
export const genericFeatures: Partial<Record<keyof GenericStackParams, AnyScreen>> = {
  EnterSmsScreen: lazyStack(() => import('@/screens/onboarding/phone/EnterSmsScreen')),
  StepSelectCodeChannel: lazyStack(() => import('@/screens/onboarding/phone/StepSelectCodeChannel')),
  StepValidationSmsScreen: lazyStack(() => import('@/screens/onboarding/phone/StepValidationSmsScreen')),
  StatementsScreen: lazyStack(() => import('@/screens/accounts/statements/StatementsScreen')),
  SortShortcutsScreen: lazyStack(() => import('@/screens/accounts/shortcuts/SortShortcutsScreen')),
  ExtractionStack: lazyStack(() => import('@/screens/cash/addMoney/ExtractionStack')),
  WOCTabStack: lazyStack(() => import('@/screens/cash/order/WOCTabStack')),
};

/** What the home's tabs open beside the accounts. */
export const homeTabs: HomeTabs = { Transfer: rootFeatures.TransferStack };
