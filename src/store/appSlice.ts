import { getText } from '@/i18n/getText';
import type { PhoneContact } from '@/platform/contacts';
import type { ActiveCard, CreditCardModel, CreditCardOffer } from '@/services/CreditCardsService.types';
import type { DebitCard } from '@/services/DebitCardService.types';
import type { MepAccountState } from '@/services/DollarMepService.types';
import type { FciFund, FciTenure } from '@/services/FciService.types';
import type { FixedTermSimulationRow } from '@/services/FixedTermService.types';
import type { ModoUser } from '@/services/ModoService.types';
import type { ServiceDebt } from '@/services/PaymentService.types';
import type { PMCDebtsDetails } from '@/services/PMCService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { PhoneProvider, PhoneTopUpContact } from '@/services/TelephonyRefillService.types';

import type { BannerCreditCardOffer } from './BannerCreditCardOffer';
import { type CryptoLimits, EnumUserCryptoStatus } from './crypto';
import type { DeepLinkEntry } from './DeepLinkEntry';
import type { ErrorModalModoState, ErrorModalState } from './errorModals';
import { generateChillout } from './generateChillout';
import type { MepMessage } from './MepMessage';
import { mapDispatchableActions } from './mapDispatchableActions';
import { storeHolder } from './storeHolder';

export type UserPhone = {
  countryCode: number | string;
  areaCode: number | string;
  number: number | string;
  prefix?: string;
};

export type AppSliceState = {
  errorModal: ErrorModalState;
  errorModalModo: ErrorModalModoState;
  videoLoader: boolean;
  /** Set once the bank requires a newer version of the app, until the app restarts. */
  requiredUpdate: { description: string; features: string[] } | undefined;
  spinnerModal: { show: boolean };
  accounts: SavingAccount[];
  creditCards: CreditCardModel[] | undefined;
  /** The wallet's user; an empty list before anybody signed in, `undefined` after a failed try. */
  modoUserData: ModoUser | [] | undefined;
  /** The customer's due bills and saved services; `undefined` until loaded, and after a failure. */
  debtsDetails: PMCDebtsDetails | undefined;
  /** The investment funds on offer, as last loaded. */
  funds: FciFund[];
  /** `null` before the first answer. */
  tenures: FciTenure | null;
  cardsActive: ActiveCard[] | null;
  /** The debit cards, as last loaded. They stay visible when a reload fails. */
  debitCards: DebitCard[] | undefined;
  /** Tokens of the debit cards reported as lost or stolen in this session: the bank may still list them as active. */
  reportedCards: readonly string[];
  /** The plastic debit card activated in this session: the bank may still list the one that it renews first. */
  activatedDebitCard: DebitCard | undefined;
  creditCardsOfferAvailable: CreditCardOffer | null;
  bannerCreditCardOffer: BannerCreditCardOffer | null;
  scheduledTransferCount: number;
  services: ServiceDebt[];
  showDisabledBlackCardUpgrade: boolean;
  validatedPhone: boolean;
  userPhone: UserPhone | undefined;
  mep: MepAccountState;
  referralCode: string | undefined;
  obModoSuccess: boolean;
  docInAppEnabled: boolean;
  newRequestCreditCard: boolean;
  mepMessage: MepMessage;
  dia: { tycAccepted: boolean };
  deepLink: DeepLinkEntry | null;
  cryptoLimits: CryptoLimits | undefined;
  showAutomaticAccreditationModal: boolean;
  /** Whether bought dollars reach the account by themselves; `undefined` while unknown. */
  dollarMEPAutomaticAccreditation: boolean | undefined;
  isUserEnabledToUseCrypto: EnumUserCryptoStatus;
  showCreditCardAdvancePaymentModal: boolean;
  showCreditCardStopDebitModal: boolean;
  showBiometrics: boolean;
  /** In lower case; empty while unknown. */
  investorProfile: string;
  /** `undefined` while unknown. */
  showLoanSection: boolean | undefined;
  fciEnabled: boolean;
  penalties: { attempts: number; winAttempts: number; showModal: boolean };
  /** The customer's own terms, each with what it would earn: they stand beside the terms that the bank proposes. */
  fixedTerms: readonly FixedTermSimulationRow[];
  phoneContacts: PhoneContact[] | undefined;
  servicePhoneContacts: PhoneTopUpContact[] | undefined;
  phoneProviders: PhoneProvider[] | undefined;
  showActivateDebitModal: unknown;
};

const initialState: AppSliceState = {
  errorModal: {
    show: false,
    title: getText('bottomModalError.title'),
    subtitle: getText('bottomModalError.subtitle'),
    didi: 'group_3',
    buttonText: undefined,
    onPressButton: undefined,
    hasDidi: true,
  },
  errorModalModo: {
    show: false,
    title: getText('bottomModalError.title'),
    subtitle: getText('bottomModalError.subtitle'),
    errorCode: 'GENERIC_ERROR',
    onPressFirstButton: undefined,
    onPressSecondButton: undefined,
    hasDidi: true,
  },
  videoLoader: false,
  requiredUpdate: undefined,
  spinnerModal: { show: false },
  accounts: [],
  creditCards: [],
  modoUserData: [],
  debtsDetails: undefined,
  funds: [],
  tenures: null,
  cardsActive: null,
  debitCards: undefined,
  reportedCards: [],
  activatedDebitCard: undefined,
  creditCardsOfferAvailable: null,
  bannerCreditCardOffer: null,
  scheduledTransferCount: 0,
  services: [],
  showDisabledBlackCardUpgrade: true,
  validatedPhone: true,
  userPhone: undefined,
  mep: { hasMepAccount: undefined },
  referralCode: undefined,
  obModoSuccess: false,
  docInAppEnabled: false,
  newRequestCreditCard: false,
  mepMessage: { message: '', show: false },
  dia: { tycAccepted: false },
  deepLink: null,
  cryptoLimits: undefined,
  showAutomaticAccreditationModal: false,
  dollarMEPAutomaticAccreditation: undefined,
  isUserEnabledToUseCrypto: EnumUserCryptoStatus.WAIT_FOR_RESPONSE,
  showCreditCardAdvancePaymentModal: false,
  showCreditCardStopDebitModal: false,
  showBiometrics: true,
  investorProfile: '',
  showLoanSection: undefined,
  fciEnabled: false,
  penalties: { attempts: 0, winAttempts: 3, showModal: false },
  fixedTerms: [],
  phoneContacts: undefined,
  servicePhoneContacts: undefined,
  phoneProviders: undefined,
  showActivateDebitModal: undefined,
};

/** The plain setter of a field: it takes `{ field: value }`. */
const set =
  <Field extends keyof AppSliceState>(field: Field) =>
  (_: AppSliceState, payload: { [Name in Field]: AppSliceState[Name] }): Partial<AppSliceState> => ({
    [field]: payload[field],
  });

/** The setter of a field that takes `{ payload: value }`. */
const setPayload =
  <Field extends keyof AppSliceState>(field: Field) =>
  (_: AppSliceState, { payload }: { payload: AppSliceState[Field] }): Partial<AppSliceState> => ({
    [field]: payload,
  });

/** Fields that belong to the phone or the screen. All others hold a customer's data, and are reset for the next one. */
const SHARED_FIELDS = [
  'errorModal',
  'errorModalModo',
  'videoLoader',
  'requiredUpdate',
  'spinnerModal',
  'referralCode', // it came by a link, before the login
  'deepLink',
  'showBiometrics',
  'phoneContacts',
  'phoneProviders',
  'showDisabledBlackCardUpgrade', // `AuthService` offers it again to another customer
] as const satisfies readonly (keyof AppSliceState)[];

const { reducer, actions } = generateChillout(
  {
    showError: set('errorModal'),
    showErrorModo: set('errorModalModo'),
    showVideoLoader: () => ({ videoLoader: true }),
    hideVideoLoader: () => ({ videoLoader: false }),
    setRequiredUpdate: set('requiredUpdate'),
    showSpinner: set('spinnerModal'),
    setAccounts: set('accounts'),
    setCreditCards: set('creditCards'),
    setModoUserData: set('modoUserData'),
    setDebtsDetails: set('debtsDetails'),
    setFunds: set('funds'),
    setTenure: set('tenures'),
    setCardsActive: set('cardsActive'),
    setDebitCards: set('debitCards'),
    setReportedCards: set('reportedCards'),
    setActivatedDebitCard: set('activatedDebitCard'),
    serCreditCardsOfferAvailable: set('creditCardsOfferAvailable'),
    setBannerCreditCardOffer: set('bannerCreditCardOffer'),
    setScheduledTransferCount: set('scheduledTransferCount'),
    setServices: set('services'),
    setShowDisabledBlackCardUpgrade: set('showDisabledBlackCardUpgrade'),
    setValidatedPhone: set('validatedPhone'),
    setUserPhone: set('userPhone'),
    setMep: set('mep'),
    setReferralCode: set('referralCode'),
    setOBModoSuccess: set('obModoSuccess'),
    setDocInAppEnabled: set('docInAppEnabled'),
    setNewRequestCreditCard: set('newRequestCreditCard'),
    setMepMessage: set('mepMessage'),
    setDIATycAccepted: ({ dia }: AppSliceState, { payload }: { payload: boolean }) => ({
      dia: { ...dia, tycAccepted: payload },
    }),
    setDeepLink: setPayload('deepLink'),
    setCryptoLimits: setPayload('cryptoLimits'),
    setShowAutomaticAccreditationModal: setPayload('showAutomaticAccreditationModal'),
    setDollarMEPAutomaticAccreditation: setPayload('dollarMEPAutomaticAccreditation'),
    setIsUserEnabledToUseCrypto: setPayload('isUserEnabledToUseCrypto'),
    setShowCreditCardAdvancePaymentModal: setPayload('showCreditCardAdvancePaymentModal'),
    setShowCreditCardStopDebitModal: setPayload('showCreditCardStopDebitModal'),
    setShowBiometrics: setPayload('showBiometrics'),
    setInvestorProfile: set('investorProfile'),
    setShowLoanSection: set('showLoanSection'),
    setFciEnabled: set('fciEnabled'),
    setPenalties: set('penalties'),
    setFixedTerms: set('fixedTerms'),
    setPhoneContacts: set('phoneContacts'),
    setServicePhoneContacts: set('servicePhoneContacts'),
    setPhoneProviders: set('phoneProviders'),
    setShowActivateDebitModal: set('showActivateDebitModal'),
    forgetCustomer: (last: AppSliceState) => ({
      ...initialState,
      ...Object.fromEntries(SHARED_FIELDS.map((field) => [field, last[field]])),
    }),
  },
  initialState,
);

export const appReducer = reducer;
export const AppActions = mapDispatchableActions(actions);

/** Returns the store's `app` slice, for code outside of components. */
export const storedApp = (): AppSliceState => storeHolder.current?.getState().app ?? initialState;
