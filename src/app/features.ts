import type { GenericStackParams } from '@/navigation/GenericStackParams';
import type { AnyScreen } from '@/navigation/lateFeatures';
import { lazyScreen } from '@/navigation/lazyScreen';
import { lazyStack } from '@/navigation/lazyStack';
import type { RootStackParams } from '@/navigation/RootStackParams';

import { RootStack } from './RootStack';

/** For the steps of an account opening: a white page until their code is loaded, since none has a header. */
const white = { ground: 'white' } as const;

/**
 * All features, one line each: the title that the header shows at once, and the code, which is loaded in the background
 * while the home is open. With `blue`, the page has the colour of its header.
 */
export const rootFeatures: Record<Exclude<keyof RootStackParams, 'GenericStack'>, AnyScreen> = {
  RootStack, // the first screen, so its code isn't loaded lazily
  LoginStack: lazyStack('forgot.selectorScreen.screenTitle', () => import('@/screens/session/LoginStack')),
  ForgotPasswordStep2Screen: lazyScreen(() => import('@/screens/session/ForgotPasswordStep2Screen')),
  OBStack: lazyScreen(() => import('@/screens/onboarding/OBStack'), white),
  OBStepWelcomeBackSplashScreen: lazyScreen(
    () => import('@/screens/onboarding/start/OBWelcomeBackSplashScreen'),
    white,
  ),
  PreOBStepSelectObjectivesScreen: lazyScreen(
    () => import('@/screens/onboarding/start/PreOBStepSelectObjectivesScreen'),
  ),
  OBStepSetAddressScreen: lazyScreen(() => import('@/screens/onboarding/end/OBStepSetAddressScreen'), white),
  OBStepCreateUserScreen: lazyScreen(() => import('@/screens/onboarding/end/OBStepCreateUserScreen'), white),
  HomeStack: lazyScreen(() => import('@/screens/accounts/HomeStack')),
  CopaAmericaStack: lazyScreen(() => import('@/screens/penalties/CopaAmericaStack'), { ground: 'blue' }),
  AdiStack: lazyStack('adi.title', () => import('@/screens/accounts/AdiStack'), 'blue'),
  CreditCardStack: lazyStack(
    'creditCardRequest.creditCard',
    () => import('@/screens/creditCard/CreditCardStack'),
    'blue',
  ),
  RequestCreditCardStack: lazyStack(
    'creditCardRequest.title',
    () => import('@/screens/creditCard/RequestCreditCardStack'),
    'blue',
  ),
  TransferStack: lazyStack('transfers.title', () => import('@/screens/transfers/TransferStack'), 'blue'),
  PaymentsPMCStack: lazyStack(
    'payments.pmc.title',
    () => import('@/screens/payments/network/PaymentsPMCStack'),
  ),
  ChargePhoneStack: lazyStack(
    'chargePhone.headerTitle',
    () => import('@/screens/payments/phone/ChargePhoneStack'),
    'blue',
  ),
  QRStack: lazyStack('qr.qrScanner.title', () => import('@/screens/payments/older/qr/QRStack')),
  PaymentsStack: lazyStack(
    'payments.payService.title',
    () => import('@/screens/payments/older/services/PaymentsStack'),
    'blue',
  ),
  SubeStack: lazyStack('sube.screenTitle', () => import('@/screens/payments/sube/SubeStack'), 'blue'),
  DolarMepStack: lazyStack(
    'investments.myInvestments',
    () => import('@/screens/investments/DolarMepStack'),
    'blue',
  ),
  DocInAppStack: lazyStack(
    'dolarMep.investmentAccount',
    () => import('@/screens/documentation/DocInAppStack'),
  ),
  FciStack: lazyStack('fci.title', () => import('@/screens/fci/FciStack'), 'blue'),
  FixedTermsStack: lazyStack(
    'fixedTerms.title',
    () => import('@/screens/fixedTerms/FixedTermsStack'),
    'blue',
  ),
  MoreInformationStack: lazyStack(
    'myAccount',
    () => import('@/screens/profile/MoreInformationStack'),
    'blue',
  ),
  ModoStack: lazyStack('modo.scanQr', () => import('@/screens/wallet/ModoStack')),
  CryptoStack: lazyStack('crypto.header', () => import('@/screens/crypto/CryptoStack'), 'blue'),
  LoansStack: lazyStack('loans.personalLoans', () => import('@/screens/loans/LoansStack'), 'blue'),
  WOCStack: lazyStack('shortcuts.cashExtraction', () => import('@/screens/cash/order/WOCStack')),
};

/** The features' screens in `GenericStack`, listed in the same way. */
export const genericFeatures = {
  CoinsTransactionsScreen: lazyScreen(
    () => import('@/screens/investments/exchange/CoinsTransactionsScreen'),
    { title: 'coinTransactions.buyDolarsTransaction', ground: 'blue' },
  ),
  ExchangeScreen: lazyScreen(() => import('@/screens/investments/exchange/ExchangeScreen'), {
    ground: 'blue',
  }),
  EntUnoDetailsEventScreen: lazyScreen(() => import('@/screens/offers/EntUnoDetailsEventScreen')),
  Siglo21InfoScreen: lazyScreen(() => import('@/screens/offers/Siglo21InfoScreen')),
  EnterSmsScreen: lazyScreen(() => import('@/screens/onboarding/phone/EnterSmsScreen')),
  StepSelectCodeChannel: lazyScreen(() => import('@/screens/onboarding/phone/StepSelectCodeChannel')),
  StepValidationSmsScreen: lazyScreen(() => import('@/screens/onboarding/phone/StepValidationSmsScreen')),
  SecurityAndPrivacyScreen: lazyScreen(() => import('@/screens/profile/security/SecurityAndPrivacyScreen'), {
    title: 'moreInformation.securityAndAccess',
  }),
  ReceiptsStack: lazyScreen(() => import('@/screens/profile/receipts/ReceiptsStack'), {
    title: 'moreInformation.receipts',
  }),
  ContactStack: lazyStack('help.contactUs.title', () => import('@/screens/profile/contact/ContactStack')),
  StatementsScreen: lazyScreen(() => import('@/screens/accounts/statements/StatementsScreen'), {
    title: 'statements.title',
  }),
  SortShortcutsScreen: lazyScreen(() => import('@/screens/accounts/shortcuts/SortShortcutsScreen')),
  ExtractionStack: lazyScreen(() => import('@/screens/cash/addMoney/ExtractionStack'), {
    title: 'actions.depositOrExtract',
  }),
  WOCTabStack: lazyScreen(() => import('@/screens/cash/order/WOCTabStack'), {
    title: 'shortcuts.cashExtraction',
  }),
} satisfies Partial<Record<keyof GenericStackParams, AnyScreen>>;

/** The cards' tab of the home. */
export const CreditCard = lazyStack('myCard', () => import('@/screens/creditCard/tab/CreditCardTabStack'));

/** Older screens that no button or link opens any more. */
const older = [
  'QRStack',
  'PaymentsStack',
  'PreOBStepSelectObjectivesScreen', // like the next one, replaced by a screen in `OBStack`
  'OBStepSetAddressScreen',
  'ExchangeScreen',
] as const;

/** Screens for visitors who aren't logged in. */
const beforeLogin = [
  'LoginStack',
  'ForgotPasswordStep2Screen',
  'OBStack',
  'OBStepWelcomeBackSplashScreen',
  'OBStepCreateUserScreen',
] as const;

/** The features whose code is only loaded when they are opened. The home preloads all others. */
export const fetchedWhenOpened = [...older, ...beforeLogin];
