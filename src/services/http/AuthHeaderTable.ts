import { LUMONET_CLIENT, LUMONET_URL, ONBOARDING_CLIENT, ONBOARDING_URL } from '@/constants/config';
import { isEmulator } from '@/platform/device';
import SessionStore from '@/store/SessionStore';

type AuthRule = { prefix: string; headers: () => Record<string, string> };

const basic = ({ id, secret }: { id: string; secret: string }) => ({
  Authorization: `Basic ${btoa(`${id}:${secret}`)}`,
});
const emulator = { 'X-Emulator': String(isEmulator) };
/** Read when the call is sent, so that it carries the session of that moment. */
const bearer = () => ({ Authorization: `Bearer ${SessionStore.user.token}` });

/** The areas that belong to the logged-in customer. */
const CUSTOMER_PATHS = [
  'api/v1/payment',
  'api/v1/user/phone',
  'api/v1/banner',
  'api/v1/contacts',
  'api/v1/investments/dolar-mep',
  'api/v1/fixed-term',
  'api/v1/exchanges',
  'api/v1/keepitsimple/telephony',
  'api/v1/transfer',
  'api/v1/programmable/transfer/edit',
  'api/v1/programmable/transfer/delete',
  'api/v1/programmable/transfer/pending/edit',
  'api/v1/programmable/transfer',
  'api/v1/sube',
  'api/v1/account',
  'api/v1/debin',
  'api/v1/submissions',
  'api/v1/investor',
  'api/v1/requisites-forms',
  'api/v1/alias',
  'api/v1/extractions',
  'api/v1/extraction',
  'api/v1/second-factor',
  'api/v1/device',
  'api/v1/secure-phone',
  'api/v1/useractions',
  'api/v1/loan',
  'api/v1/refinancing',
  'api/v1/user/public-key',
  'api/v1/refill/telephony',
  'api/v1/debit-cards',
  'api/v1/whitelist',
  'api/v1/user/digital-card-terms',
  'api/v1/addresses',
  'api/v1/atm',
  'api/v1/catalogs',
  'api/v1/credit-cards',
  'api/v1/modo',
  'api/v1/cards/active-cards',
  'api/v1/cards',
  'api/v1/crypto',
  'api/v1/referrals',
  'api/v1/saving-account/paid-account/rate',
  'api/v1/template',
  'api/v1/account/unsubscribe',
  'api/v1/attribution',
  'api/v1/user/logout',
  'api/v1/service-payments',
  'api/v1/group-one',
  'v1/companies',
  'api/v1/information/accountAverageBalances',
  'api/v1/fci/rescue',
  'api/v1/fci/subscription',
  'api/v1/fci/funds',
  'api/v1/fci/tenure',
  'api/v1/fci/operations',
  'api/v1/fci/ticket',
  'api/v1/fci/performance-price-fund',
  'api/v1/fci/history-price-fund',
  'api/v1/fci/historical-tenure',
  'api/v1/fci/tyc',
  'api/v1/fci/acumulated-interest',
];

/** Who a call speaks for, by the beginning of its address. The first rule that fits counts. */
export const AuthHeaderTable: readonly AuthRule[] = [
  // Anybody may read the prices, though they lie among the customer's documents.
  { prefix: `${LUMONET_URL}api/v1/template/pricing-savings-account`, headers: () => basic(LUMONET_CLIENT) },
  ...CUSTOMER_PATHS.map((path) => ({ prefix: LUMONET_URL + path, headers: bearer })),
  { prefix: LUMONET_URL, headers: () => ({ ...basic(LUMONET_CLIENT), ...emulator }) },
  { prefix: ONBOARDING_URL, headers: () => ({ ...basic(ONBOARDING_CLIENT), ...emulator }) },
];
