import type { NavigationProp } from '@react-navigation/native';

type Navigate = NavigationProp<ReactNavigation.RootParamList>['navigate'];

/** Opens the screen of a shortcut, by its kind. */
export const ShortcutRoutes: Readonly<Record<string, ((navigate: Navigate) => void) | undefined>> = {
  transfers: (navigate) => navigate('TransferStack', { screen: 'TransfersHomeScreen' }),
  coin_transactions: (navigate) => navigate('GenericStack', { screen: 'CoinsTransactionsScreen' }),
  pmc: (navigate) => navigate('PaymentsPMCStack', { screen: 'PaymentsHomeScreen' }),
  cash_extractions: (navigate) => navigate('GenericStack', { screen: 'WOCTabStack' }),
  add_money: (navigate) => navigate('GenericStack', { screen: 'ExtractionStack' }),
  fixed_terms_simulate: (navigate) => navigate('FixedTermsStack', { screen: 'FixedTermsPendingsScreen' }),
};
