// Keys of the entries in the device's storage. Their values must not change: phones already have such entries.

/** "false" while a session is open, "true" after a clean end. */
export const IsCloseSession = 'IsCloseSession';
/** The last push token. */
export const NOTIFICATION_ID = 'NOTIFICATION_ID';
/** The remembered user name. */
export const userNameKey = 'unk';
/** {username, dni} of the customer who asked for a new password. */
export const resetPassword = 'resetPassword';
/** The name of the user whose biometric key is on this phone; empty if there is none. */
export const biometricUserNameKey = 'BIOMETRIC_USER_NAME_KEY';
/** "true" if the customer confirms operations with the phone's screen lock. */
export const nonBiometricEnableInLumo = 'nonBiometricEnableInLumo';
/** The bank's signed proof that the e-mailed code was right. In the keychain, not in the storage. */
export const jwtEmailToken = 'jwtEmailToken';
/** The bank's signed proofs that the two codes for a loan were right. In the keychain, too. */
export const jwtEmail = 'jwtEmail';
export const jwtSms = 'jwtSms';
/** The token against cross-site request forgery. */
export const XSRF_TOKEN = 'XSRF_TOKEN';
/** How often the notice about an internal error was shown, as a decimal text. */
export const INTERNAL_ERROR_MODAL_SHOWED_COUNT = 'INTERNAL_ERROR_MODAL_SHOWED_COUNT';
/** When the biometric set-up reminder last showed, in milliseconds as decimal text. */
export const BiometryModalDisplayDate = 'biometryModalDisplayDate';
/** The token that `OnboardingService.authenticateToken` sends to the bank. */
export const UserToken = 'UserToken';
/** The screen for an applicant who got no decision from the bank, as JSON. Only written, never read. */
export const ScreenKey = 'IsLogged';
/** The token of the account opening in progress. */
export const OnboardingToken = 'OnboardingToken';
/** The last onboarding step reached, and when. */
export const OnboardingStep = 'OnboardingStep';
export const OnboardingStepDate = 'OnboardingStepDate';
/** The e-mail given at account opening. */
export const Email = 'Email';
export const MaritalStatusKey = 'maritalStatusKey';
export const LegalSituationKey = 'legalSituationKey';
/** Name, document number and e-mail of the person opening the account. */
export const OnboardingUserData = {
  FULLNAME: 'OB_FULLNAME',
  DNI_NUMBER: 'OB_DNI_NUMBER',
  EMAIL: 'OB_EMAIL',
} as const;
/** "true" after account opening has failed. */
export const ErrorOB = 'ErrorOB';
/** "false" once the home menu notice was dismissed. */
export const MENU_SHOW_MODAL = 'MENU_SHOW_MODAL';
/** {cached, user} of a card request just sent. */
export const CACHED_REQUEST_CREDIT_CARD = 'CACHED_REQUEST_CREDIT_CARD';
/** {cached, user} of a card activation just made. */
export const CACHED_ACTIVATED_CREDIT_CARD = 'CACHED_ACTIVATED_CREDIT_CARD';
/** "true" once the advance-payment notice is not to show again. */
export const CREDIT_CARD_HIDE_ADVANCE_PAYMENT_MODAL = 'CREDIT_CARD_HIDE_ADVANCE_PAYMENT_MODAL';
/** A record of the investment products whose introduction was seen. */
export const introViewed = 'INTRO_VIEWED';
/** {redirectTo, stack}: a navigation to make after login. */
export const navigationParams = 'NAVIGATION_PARAMS';
export const referralCodeKey = 'REFERRAL_CODE';
export const referralSuccessTitle = 'REFERRAL_SUCCESS_TITLE';
export const referralSuccessBody = 'REFERRAL_SUCESS_BODY';
/** Penalty-kick attempts, as decimal text. */
export const PenaltiesAttempts = 'penaltiesAttempts';
/** "true" after the first game. */
export const FirstTimePenalties = 'firstTimePenalties';
/** How often a customer has put off the validation of their phone, as decimal text. */
export const phoneSkips = (dni: string) => `SKIPS${dni}`;
/** "1" once the notice about transfers was shown. */
export const showInfoTransfer = 'showInfoTransfer';
/** A digest of the customer and the QR code that was paid last. */
export const lastPaidCode = 'lastPaidCode';
/** The id of the transfer that replaced a failed scheduled one, until the bank has recorded the payment. */
export const paidRun = (token: string) => `paidRun-${token}`;
/** When the last order of a kind was sent, in milliseconds as decimal text, until its answer has come. */
export const sentOrder = (customer: string, kind: string) => `sentOrder-${customer}-${kind}`;
/** When the last order of a kind was sent that the customer knows the bank has taken. `order`: its `sentOrder` key. */
export const lastTaken = (order: string) => `lastTaken-${order}`;
