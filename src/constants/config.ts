import { bankAddress as bank } from '@/platform/bankAddress';
import { chatAddress } from '@/platform/chatAddress';

// Settings of the build. Expo replaces `process.env.EXPO_PUBLIC_…` in the bundle, so each name must be written out.

/** The URL of the main API; ends in "/". The onboarding API's URL must not begin with it. */
export const LUMONET_URL = process.env.EXPO_PUBLIC_LUMONET_URL ?? `${bank}/lumonet/`;
export const ONBOARDING_URL = process.env.EXPO_PUBLIC_ONBOARDING_URL ?? `${bank}/onboarding/`;
export const CHAT_URL = chatAddress;
/** The chat inside the app: the URLs of its service and its widget (both end in "/"), and the workspace's id. */
export const CHAT_API_HOST = process.env.EXPO_PUBLIC_CHAT_API_HOST ?? `${bank}/sandbox/chat/`;
export const CHAT_WIDGET_HOST = process.env.EXPO_PUBLIC_CHAT_WIDGET_HOST ?? `${bank}/sandbox/chat/`;
export const CHAT_WORKSPACE = process.env.EXPO_PUBLIC_CHAT_WORKSPACE ?? 'lumo2026';
/** The base URL of the pictures that the bank names in its answers; ends in "/". */
export const PICTURES_URL = process.env.EXPO_PUBLIC_PICTURES_URL ?? `${bank}/sandbox/pictures/`;

/**
 * The URL of the map tiles, with the placeholders {z}, {x} and {y}, and the attribution that their provider requires.
 * Without tiles, maps have a plain background.
 */
export const MAP_TILES_URL = process.env.EXPO_PUBLIC_MAP_TILES_URL ?? '';
export const MAP_TILES_CREDIT = process.env.EXPO_PUBLIC_MAP_TILES_CREDIT ?? '';
/** The page that shows a place in the customer's map app. The place goes into the query. */
export const MAP_PAGE = process.env.EXPO_PUBLIC_MAP_PAGE ?? 'https://maps.google.com/';

/** The bank's id in the payment network: four capital letters. */
export const CONSUMER_ID = process.env.EXPO_PUBLIC_CONSUMER_ID ?? '';

/** The pages about loading a SUBE card without a terminal, and about the SUBE card itself. */
export const SUBE_CREDIT_PAGE =
  process.env.EXPO_PUBLIC_SUBE_CREDIT_PAGE ?? 'https://www.argentina.gob.ar/sube/app';
export const SUBE_PAGE = process.env.EXPO_PUBLIC_SUBE_PAGE ?? 'https://www.argentina.gob.ar/sube';

/** The general support address. */
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'ayuda@lumonet.example';

/** The bank's name and address in legal texts. */
export const LEGAL_NAME = process.env.EXPO_PUBLIC_LEGAL_NAME ?? 'Lumo Compañía Financiera S.A.';
export const LEGAL_ADDRESS =
  process.env.EXPO_PUBLIC_LEGAL_ADDRESS ?? 'Av. de los Ejemplos 1234, Ciudad Autónoma de Buenos Aires';
export const SUPPORT_PHONE = process.env.EXPO_PUBLIC_SUPPORT_PHONE ?? '0810 555 0100';

/** The streets of the branches where customers withdraw dollars. */
export const BRANCH_ADDRESSES = {
  BUENOS_AIRES: process.env.EXPO_PUBLIC_BRANCH_BUENOS_AIRES ?? 'Av. Corrientes 1250',
  CORDOBA: process.env.EXPO_PUBLIC_BRANCH_CORDOBA ?? 'Av. Colón 640',
  ROSARIO: process.env.EXPO_PUBLIC_BRANCH_ROSARIO ?? 'Bv. Oroño 1150',
};

/** The page of the partner that trades and stores the customers' coins. */
export const CRYPTO_PARTNER_PAGE = process.env.EXPO_PUBLIC_CRYPTO_PARTNER_PAGE ?? 'https://www.ripio.example';

/** The form for cancelling a credit card. */
export const CARD_CANCELLATION_PAGE =
  process.env.EXPO_PUBLIC_CARD_CANCELLATION_PAGE ?? 'https://ayuda.lumonet.example/app/formulario';

/** The phone number for reporting a lost or stolen debit card. */
export const CARD_REPORTS_PHONE = process.env.EXPO_PUBLIC_CARD_REPORTS_PHONE ?? '0810 555 0140';

/** The phone number for activating a new credit card. */
export const CARD_ACTIVATION_PHONE = process.env.EXPO_PUBLIC_CARD_ACTIVATION_PHONE ?? '0800 555 0121';

/** The phone numbers of the credit card's brand: for customers abroad, by tier, and of its concierge. */
export const CARD_BRAND_PHONES = {
  GREEN: process.env.EXPO_PUBLIC_GREEN_BRAND_PHONE ?? '+54 11 5555 0141',
  GOLD: process.env.EXPO_PUBLIC_GOLD_BRAND_PHONE ?? '+54 11 5555 0142',
  PLATINUM: process.env.EXPO_PUBLIC_PLATINUM_BRAND_PHONE ?? '+54 11 5555 0143',
  CONCIERGE: process.env.EXPO_PUBLIC_CONCIERGE_PHONE ?? '0810 555 0144',
};

/** The phone numbers for announcing a journey, by the tier of the credit card and by where the customer calls from. */
export const TRAVEL_PHONES = {
  STANDARD: {
    CABA: process.env.EXPO_PUBLIC_GREEN_TRAVEL_PHONE_CABA ?? '+54 11 5550 0110',
    INTERIOR: process.env.EXPO_PUBLIC_GREEN_TRAVEL_PHONE_INTERIOR ?? '0810 555 0110',
  },
  GOLD: {
    CABA: process.env.EXPO_PUBLIC_GOLD_TRAVEL_PHONE_CABA ?? '+54 11 5550 0120',
    INTERIOR: process.env.EXPO_PUBLIC_GOLD_TRAVEL_PHONE_INTERIOR ?? '0810 555 0120',
  },
  PLATINUM: {
    CABA: process.env.EXPO_PUBLIC_PLATINUM_TRAVEL_PHONE_CABA ?? '+54 11 5550 0130',
    INTERIOR: process.env.EXPO_PUBLIC_PLATINUM_TRAVEL_PHONE_INTERIOR ?? '0810 555 0130',
  },
  BLACK: {
    CABA: process.env.EXPO_PUBLIC_BLACK_TRAVEL_PHONE_CABA ?? '+54 11 5550 0140',
    INTERIOR: process.env.EXPO_PUBLIC_BLACK_TRAVEL_PHONE_INTERIOR ?? '0810 555 0140',
  },
};

/** The pages with all benefits of each tier of the credit card. */
export const CARD_BENEFITS_PAGES = {
  STANDARD: process.env.EXPO_PUBLIC_GREEN_BENEFITS_PAGE ?? 'https://www.lumonet.example/beneficios/green.pdf',
  GOLD: process.env.EXPO_PUBLIC_GOLD_BENEFITS_PAGE ?? 'https://www.lumonet.example/beneficios/gold.pdf',
  PLATINUM:
    process.env.EXPO_PUBLIC_PLATINUM_BENEFITS_PAGE ?? 'https://www.lumonet.example/beneficios/platinum.pdf',
  BLACK: process.env.EXPO_PUBLIC_BLACK_BENEFITS_PAGE ?? 'https://www.lumonet.example/beneficios/zafir.pdf',
};

/** PDF documents that explain the tax declarations which applicants make: for FATCA, and for the OECD's rules. */
export const FATCA_PAGE =
  process.env.EXPO_PUBLIC_FATCA_PAGE ?? 'https://www.lumonet.example/anexos/fatca.pdf';
export const OCDE_PAGE = process.env.EXPO_PUBLIC_OCDE_PAGE ?? 'https://www.lumonet.example/anexos/ocde.pdf';

/** The support address for customers whose phone can't be validated. */
export const PHONE_SUPPORT_EMAIL = process.env.EXPO_PUBLIC_PHONE_SUPPORT_EMAIL ?? 'telefono@lumonet.example';

/** A placeholder: the API requires an e-mail with every change of a contact's description, but sends nothing to it. */
export const CONTACT_EMAIL = process.env.EXPO_PUBLIC_CONTACT_EMAIL ?? 'contacto@lumonet.invalid';

export const LUMONET_CLIENT = {
  id: process.env.EXPO_PUBLIC_LUMONET_CLIENT_ID ?? '',
  secret: process.env.EXPO_PUBLIC_LUMONET_CLIENT_SECRET ?? '',
};
export const ONBOARDING_CLIENT = {
  id: process.env.EXPO_PUBLIC_ONBOARDING_CLIENT_ID ?? '',
  secret: process.env.EXPO_PUBLIC_ONBOARDING_CLIENT_SECRET ?? '',
};

/** "TEST" and "IC" show a label in builds for testers; other values don't. */
export const ENVIRONMENT = process.env.EXPO_PUBLIC_ENVIRONMENT;
export const SESSION_MINUTES = Number(process.env.EXPO_PUBLIC_SESSION_MINUTES ?? 5);

/** Whether automated tests skip the second factor. Ignored in releases. */
export const RUNNING_TEST =
  process.env.NODE_ENV !== 'production' && process.env.EXPO_PUBLIC_RUNNING_TEST === 'true';

/** What automated tests send instead of a secure phone's key. */
export const TEST_SECURE_PHONE_KEY = process.env.EXPO_PUBLIC_TEST_SECURE_PHONE_KEY ?? '';

/** The domains of dynamic links: production, then development. */
export const DYNAMIC_LYNKS_HOST =
  process.env.EXPO_PUBLIC_DYNAMIC_LYNKS_HOST ?? 'https://links.lumonet.example';
export const DYNAMIC_LYNKS_HOST_DEV =
  process.env.EXPO_PUBLIC_DYNAMIC_LYNKS_HOST_DEV ?? 'https://dev.links.lumonet.example';

/** The public page that opens from a shared referral code; its path ends in "/referrals". */
export const REFERRALS_PAGE =
  process.env.EXPO_PUBLIC_REFERRALS_PAGE ?? 'https://www.lumonet.example/referrals';

/** The web page for sending documents; its path is "/form/". */
export const DOCUMENTS_PAGE =
  process.env.EXPO_PUBLIC_DOCUMENTS_PAGE ?? 'https://documentos.lumonet.example/form/';

/** The page about deposits that are adjusted for inflation. */
export const UVA_PAGE = process.env.EXPO_PUBLIC_UVA_PAGE ?? 'https://www.lumonet.example/plazo-fijo-uva';

/** The form for withdrawing from a contract that was signed in the last days. */
export const REGRET_PAGE =
  process.env.EXPO_PUBLIC_REGRET_PAGE ?? 'https://ayuda.lumonet.example/app/formulario_arrepentimiento';

/** The central bank's website, with its regulations; ends in "/". */
export const CENTRAL_BANK_URL = process.env.EXPO_PUBLIC_CENTRAL_BANK_URL ?? 'https://www.bcra.gob.ar/';

/** The bank's blog for its customers. */
export const BLOG_URL = process.env.EXPO_PUBLIC_BLOG_URL ?? 'https://blog.lumonet.example';

/** The blog's article about who is offered a credit card. */
export const CREDIT_PROFILE_PAGE =
  process.env.EXPO_PUBLIC_CREDIT_PROFILE_PAGE ?? 'https://blog.lumonet.example/perfil-crediticio';

export const ATTRIBUTION_APP_TOKEN = process.env.EXPO_PUBLIC_ATTRIBUTION_APP_TOKEN ?? '';

/** The PDF document with all of the bank's fees. */
export const FEES_PAGE = process.env.EXPO_PUBLIC_FEES_PAGE ?? 'https://www.lumonet.example/comisiones.pdf';

/** The app's id in Apple's App Store. */
export const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID ?? '';
