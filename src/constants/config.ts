import { bankAddress as bank } from '@/platform/bankAddress';
import { chatAddress } from '@/platform/chatAddress';

// Settings of the build. Expo writes `process.env.EXPO_PUBLIC_…` into the bundle, so each name must stand here
// in full.

/** The main API; ends in "/". It must not be the beginning of the onboarding API's address. */
export const LUMONET_URL = process.env.EXPO_PUBLIC_LUMONET_URL ?? `${bank}/lumonet/`;
export const ONBOARDING_URL = process.env.EXPO_PUBLIC_ONBOARDING_URL ?? `${bank}/onboarding/`;
export const CHAT_URL = chatAddress;
/** The chat as a page of the app: its service's address, where its widget comes from (both end in "/"), and whose it is. */
export const CHAT_API_HOST = process.env.EXPO_PUBLIC_CHAT_API_HOST ?? `${bank}/sandbox/chat/`;
export const CHAT_WIDGET_HOST = process.env.EXPO_PUBLIC_CHAT_WIDGET_HOST ?? `${bank}/sandbox/chat/`;
export const CHAT_WORKSPACE = process.env.EXPO_PUBLIC_CHAT_WORKSPACE ?? 'lumo2026';
/** Where the bank keeps the pictures that the app asks for by name; ends in "/". */
export const PICTURES_URL = process.env.EXPO_PUBLIC_PICTURES_URL ?? `${bank}/sandbox/pictures/`;

/**
 * The tiles under the maps: an address with the places {z}, {x} and {y}, and the credit that their maker asks for.
 * Without them the maps draw a ground of their own.
 */
export const MAP_TILES_URL = process.env.EXPO_PUBLIC_MAP_TILES_URL ?? '';
export const MAP_TILES_CREDIT = process.env.EXPO_PUBLIC_MAP_TILES_CREDIT ?? '';
/** Shows a place on the customer's own map; its query names the place. */
export const MAP_PAGE = process.env.EXPO_PUBLIC_MAP_PAGE ?? 'https://maps.google.com/';

/** Four capital letters by which the payment network knows the bank. */
export const CONSUMER_ID = process.env.EXPO_PUBLIC_CONSUMER_ID ?? 'LUMO';

/** Where a load reaches the SUBE card without a machine, and what the card's maker tells of it. */
export const SUBE_CREDIT_PAGE =
  process.env.EXPO_PUBLIC_SUBE_CREDIT_PAGE ?? 'https://www.argentina.gob.ar/sube/app';
export const SUBE_PAGE = process.env.EXPO_PUBLIC_SUBE_PAGE ?? 'https://www.argentina.gob.ar/sube';

/** Where anybody can write to. */
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'ayuda@lumonet.example';

/** How legal texts name the bank, and where it is found. */
export const LEGAL_NAME = process.env.EXPO_PUBLIC_LEGAL_NAME ?? 'Lumo S.A.';
export const LEGAL_ADDRESS =
  process.env.EXPO_PUBLIC_LEGAL_ADDRESS ?? 'Av. de los Ejemplos 1234, Ciudad Autónoma de Buenos Aires';
export const SUPPORT_PHONE = process.env.EXPO_PUBLIC_SUPPORT_PHONE ?? '0810 555 0100';

/** The partner that trades and keeps the customers' coins. */
export const CRYPTO_PARTNER_PAGE = process.env.EXPO_PUBLIC_CRYPTO_PARTNER_PAGE ?? 'https://www.ripio.example';

/** Where a customer asks to give a credit card back. */
export const CARD_CANCELLATION_PAGE =
  process.env.EXPO_PUBLIC_CARD_CANCELLATION_PAGE ?? 'https://ayuda.lumonet.example/app/formulario';

/** Where a stolen or lost debit card is reported by phone. */
export const CARD_REPORTS_PHONE = process.env.EXPO_PUBLIC_CARD_REPORTS_PHONE ?? '0810 555 0140';

/** Where a new credit card is activated by phone. */
export const CARD_ACTIVATION_PHONE = process.env.EXPO_PUBLIC_CARD_ACTIVATION_PHONE ?? '0800 555 0121';

/** The lines of the credit card's brand for customers abroad, and the one of its concierge. */
export const CARD_BRAND_PHONES = {
  GREEN: process.env.EXPO_PUBLIC_GREEN_BRAND_PHONE ?? '+54 11 5555 0141',
  GOLD: process.env.EXPO_PUBLIC_GOLD_BRAND_PHONE ?? '+54 11 5555 0142',
  PLATINUM: process.env.EXPO_PUBLIC_PLATINUM_BRAND_PHONE ?? '+54 11 5555 0143',
  CONCIERGE: process.env.EXPO_PUBLIC_CONCIERGE_PHONE ?? '0810 555 0144',
};

/** Where customers announce a journey, by the tier of their credit card and by where they call from. */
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

/** What each tier of the credit card gives, in full. */
export const CARD_BENEFITS_PAGES = {
  STANDARD: process.env.EXPO_PUBLIC_GREEN_BENEFITS_PAGE ?? 'https://www.lumonet.example/beneficios/green.pdf',
  GOLD: process.env.EXPO_PUBLIC_GOLD_BENEFITS_PAGE ?? 'https://www.lumonet.example/beneficios/gold.pdf',
  PLATINUM:
    process.env.EXPO_PUBLIC_PLATINUM_BENEFITS_PAGE ?? 'https://www.lumonet.example/beneficios/platinum.pdf',
  BLACK: process.env.EXPO_PUBLIC_BLACK_BENEFITS_PAGE ?? 'https://www.lumonet.example/beneficios/zafir.pdf',
};

/** For customers whose phone can't be validated. */
export const PHONE_SUPPORT_EMAIL = process.env.EXPO_PUBLIC_PHONE_SUPPORT_EMAIL ?? 'telefono@lumonet.example';

/** The bank wants an address with every change of a contact's description, and writes to nobody because of it. */
export const CONTACT_EMAIL = process.env.EXPO_PUBLIC_CONTACT_EMAIL ?? 'contacto@lumonet.invalid';

export const LUMONET_CLIENT = {
  id: process.env.EXPO_PUBLIC_LUMONET_CLIENT_ID ?? '',
  secret: process.env.EXPO_PUBLIC_LUMONET_CLIENT_SECRET ?? '',
};
export const ONBOARDING_CLIENT = {
  id: process.env.EXPO_PUBLIC_ONBOARDING_CLIENT_ID ?? '',
  secret: process.env.EXPO_PUBLIC_ONBOARDING_CLIENT_SECRET ?? '',
};

/** "TEST" and "IC" mark the builds of the testers; anything else shows no mark. */
export const ENVIRONMENT = process.env.EXPO_PUBLIC_ENVIRONMENT;
export const SESSION_MINUTES = Number(process.env.EXPO_PUBLIC_SESSION_MINUTES ?? 5);

/** Automated runs without second factor. A release never honours it. */
export const RUNNING_TEST =
  process.env.NODE_ENV !== 'production' && process.env.EXPO_PUBLIC_RUNNING_TEST === 'true';

/** What those runs send in place of a secure phone's key. */
export const TEST_SECURE_PHONE_KEY = process.env.EXPO_PUBLIC_TEST_SECURE_PHONE_KEY ?? '';

/** The domains of dynamic links: production, then development. */
export const DYNAMIC_LYNKS_HOST =
  process.env.EXPO_PUBLIC_DYNAMIC_LYNKS_HOST ?? 'https://links.lumonet.example';
export const DYNAMIC_LYNKS_HOST_DEV =
  process.env.EXPO_PUBLIC_DYNAMIC_LYNKS_HOST_DEV ?? 'https://dev.links.lumonet.example';

/** The public page that a shared referral code leads to; its path ends in "/referrals". */
export const REFERRALS_PAGE =
  process.env.EXPO_PUBLIC_REFERRALS_PAGE ?? 'https://www.lumonet.example/referrals';

/** Where documents are sent from a browser; its path is "/form/". */
export const DOCUMENTS_PAGE =
  process.env.EXPO_PUBLIC_DOCUMENTS_PAGE ?? 'https://documentos.lumonet.example/form/';

/** Where a deposit that follows the prices is asked for. */
export const UVA_PAGE = process.env.EXPO_PUBLIC_UVA_PAGE ?? 'https://www.lumonet.example/plazo-fijo-uva';

/** Where a customer takes back what was signed in the last days. */
export const REGRET_PAGE =
  process.env.EXPO_PUBLIC_REGRET_PAGE ?? 'https://ayuda.lumonet.example/app/formulario_arrepentimiento';

/** The central bank, which publishes its rules there; ends in "/". */
export const CENTRAL_BANK_URL = process.env.EXPO_PUBLIC_CENTRAL_BANK_URL ?? 'https://www.bcra.gob.ar/';

/** The bank's blog for its customers. */
export const BLOG_URL = process.env.EXPO_PUBLIC_BLOG_URL ?? 'https://blog.lumonet.example';

/** Its article on what decides whether somebody is offered a credit card. */
export const CREDIT_PROFILE_PAGE =
  process.env.EXPO_PUBLIC_CREDIT_PROFILE_PAGE ?? 'https://blog.lumonet.example/perfil-crediticio';

export const ATTRIBUTION_APP_TOKEN = process.env.EXPO_PUBLIC_ATTRIBUTION_APP_TOKEN ?? '';

/** What the bank charges for cash in dollars, and for everything else: a PDF document. */
export const FEES_PAGE = process.env.EXPO_PUBLIC_FEES_PAGE ?? 'https://www.lumonet.example/comisiones.pdf';

/** The app's number in Apple's store. */
export const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID ?? '';
