import type { NavigatorScreenParams } from '@react-navigation/native';

import { DLTargets } from '@/constants/Constants';
import type { DeepLinkEntry } from '@/store/DeepLinkEntry';

import type { RootStackParams } from '../RootStackParams';

type ScreenOf<Stack extends keyof RootStackParams> =
  NonNullable<RootStackParams[Stack]> extends NavigatorScreenParams<infer Screens>
    ? keyof Screens & string
    : never;

const row = <Stack extends keyof RootStackParams>(
  link: string,
  shortLinks: readonly string[], // codes of the short links that open the same screen
  stack: Stack,
  screen: ScreenOf<Stack>,
  params?: Record<string, unknown>,
): DeepLinkEntry =>
  params ? { link, shortLinks, stack, screen, params } : { link, shortLinks, stack, screen };

/** The screens that deep links can open. The first match wins, so a longer path must precede one that it contains. */
export const DeepLinksPostLogin: readonly DeepLinkEntry[] = [
  row('/american-express', ['86Rn', '85EH'], 'HomeStack', 'CreditCard'),
  row('/recarga/?s=1', ['nBmg', 'JSMb'], 'SubeStack', 'SubeScreen'),
  row('/plazo-fijo', ['Mfmr', 'Ymry'], 'FixedTermsStack', 'FixedTermsPendingsScreen'),
  row('/recarga/?c=1', ['78oJ', 'WYLB'], 'ChargePhoneStack', 'ChargePhoneMainScreen'),
  row('/?t=1', ['94wQ', '2hwP'], 'TransferStack', 'TransfersHomeScreen'),
  row('/?p=1', ['FhSa', 'DVaU'], 'PaymentsPMCStack', 'PaymentsHomeScreen'),
  row('/prestamos', ['CiCk', 'NEAo'], 'LoansStack', 'LoanMainScreen'),
  row('/dolar-mep/?howitwork', ['UJjq', 'qDQT'], 'DolarMepStack', 'InvestmentSelectorScreen', {
    fromDL: true,
    goToTarget: DLTargets.MEP_HOW_IT_WORKS,
  }),
  row('/dolar-mep', ['E5rk', 'vyfY'], 'DolarMepStack', 'InvestmentSelectorScreen', { fromDL: true }),
  row('/caja-de-ahorro/?ca=1', ['xV2N'], 'MoreInformationStack', 'LegalStack', {
    type: 'OPENING_SAVINGS_ACCOUNT',
  }),
  row('/cripto', ['G1by', 'mwoj'], 'CryptoStack', 'CryptoMainScreen'),
  row(
    '/tarjeta-de-credito-lumo-american-express',
    ['DHwW', 'WFVT'],
    'CreditCardStack',
    'ShowStatementsScreen',
  ),
  row('/tc-home-summary', ['zwNL', 'NaZ9'], 'CreditCardStack', 'CreditCardMainScreen'),
  row('/tc-home-limits', ['Yihd', '1BDh'], 'CreditCardStack', 'CreditCardMainScreen', {
    showLimitsOnLoad: true,
  }),
  row('/intercom-chat', ['Vq9g', '332g'], 'GenericStack', 'ContactStack', {
    screen: 'ContactUs',
    params: { openIntercomChat: true },
  }),
  row('/tc-lista-promociones', ['dcsW', '3zfG'], 'CreditCardStack', 'PromosScreen', { showTabTC: true }),
  row('/td-lista-promociones', ['oeom', 'P9V6'], 'CreditCardStack', 'PromosScreen', { showTabTC: false }),
  row('/datos-usuario', ['yKoa', 'C1yC'], 'MoreInformationStack', 'PersonalDataScreen'),
  row('/home-tarjetas', ['pBZc', 'dvAw'], 'HomeStack', 'CreditCard', {
    screen: 'CardsMainScreen',
    params: { isRedirectFromDeeplink: true },
  }),
  row('/fci', ['Tkgu', 'amH1'], 'DolarMepStack', 'InvestmentSelectorScreen', { fciFromDL: true }),
  row('/home-inversiones', ['MtYU', 'Y5BH'], 'DolarMepStack', 'InvestmentSelectorScreen'),
  row('/home-qr', ['aVJq', 'zdJ4'], 'ModoStack', 'QrScanner'),
];
