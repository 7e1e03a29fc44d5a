import type { NavigationProp } from '@react-navigation/native';

import type { RouteName } from '@/navigation/availableRoutes';

type Navigate = NavigationProp<ReactNavigation.RootParamList>['navigate'];
type ShortcutRoute = {
  /** Without it the shortcut is not shown. */
  feature: RouteName;
  open: (navigate: Navigate) => void;
};

/** Where each kind of shortcut leads. */
export const ShortcutRoutes: Readonly<Record<string, ShortcutRoute | undefined>> = {
  transfers: {
    feature: 'TransferStack',
    open: (navigate) => navigate('TransferStack', { screen: 'TransfersHomeScreen' }),
  },
  coin_transactions: {
    feature: 'CoinsTransactionsScreen',
    open: (navigate) => navigate('GenericStack', { screen: 'CoinsTransactionsScreen' }),
  },
  pmc: {
    feature: 'PaymentsPMCStack',
    open: (navigate) => navigate('PaymentsPMCStack', { screen: 'PaymentsHomeScreen' }),
  },
  cash_extractions: {
    feature: 'WOCTabStack',
    open: (navigate) => navigate('GenericStack', { screen: 'WOCTabStack' }),
  },
  add_money: {
    feature: 'ExtractionStack',
    open: (navigate) => navigate('GenericStack', { screen: 'ExtractionStack' }),
  },
  fixed_terms_simulate: {
    feature: 'FixedTermsStack',
    open: (navigate) => navigate('FixedTermsStack', { screen: 'FixedTermsPendingsScreen' }),
  },
};
