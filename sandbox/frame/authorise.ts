import type { Bank } from './Bank.ts';
import { Refusal } from './Refusal.ts';

/** What the logged-in customer alone may call, by the beginning of the path. Everything else is the client's. */
const CUSTOMER_PATHS = [
  'api/v1/account',
  'api/v1/addresses',
  'api/v1/alias',
  'api/v1/atm',
  'api/v1/attribution',
  'api/v1/banner',
  'api/v1/cards',
  'api/v1/catalogs',
  'api/v1/contacts',
  'api/v1/credit-cards',
  'api/v1/crypto',
  'api/v1/debin',
  'api/v1/debit-cards',
  'api/v1/device',
  'api/v1/exchanges',
  'api/v1/extraction',
  'api/v1/fci/',
  'api/v1/fixed-term',
  'api/v1/group-one',
  'api/v1/information/accountAverageBalances',
  'api/v1/investments/dolar-mep',
  'api/v1/investor',
  'api/v1/keepitsimple/telephony',
  'api/v1/loan',
  'api/v1/modo',
  'api/v1/payment',
  'api/v1/programmable/transfer',
  'api/v1/referrals',
  'api/v1/refill/telephony',
  'api/v1/refinancing',
  'api/v1/requisites-forms',
  'api/v1/saving-account/paid-account/rate',
  'api/v1/second-factor',
  'api/v1/secure-phone',
  'api/v1/service-payments',
  'api/v1/sube',
  'api/v1/submissions',
  'api/v1/template',
  'api/v1/transfer',
  'api/v1/user/digital-card-terms',
  'api/v1/user/logout',
  'api/v1/user/phone',
  'api/v1/user/public-key',
  'api/v1/useractions',
  'api/v1/whitelist',
  'v1/companies',
];

/** Among them, and yet open to the client: the price list. */
const CLIENT_PATHS = ['api/v1/template/pricing-savings-account'];

/** Called before anybody is logged in, with an empty token: who forgot a password proves the phone first. */
const OPEN_PATHS = ['api/v1/second-factor/phone-validation/unauthenticated/'];

const startsWithOneOf = (path: string, beginnings: string[]) =>
  beginnings.some((beginning) => path.startsWith(beginning));

const basic = (client: string) => {
  const { [`${client}_CLIENT_ID`]: id, [`${client}_CLIENT_SECRET`]: secret } = process.env;
  return `Basic ${Buffer.from(`${id}:${secret}`).toString('base64')}`;
};

export const clients = () => ({
  lumonet: basic('EXPO_PUBLIC_LUMONET'),
  onboarding: basic('EXPO_PUBLIC_ONBOARDING'),
});

/** Refuses a call that lacks the authorization its path asks for; else the session it belongs to, if any. */
export function authorise(bank: Bank, base: 'lumonet' | 'onboarding', path: string, authorization = '') {
  const isCustomers =
    base === 'lumonet' && startsWithOneOf(path, CUSTOMER_PATHS) && !startsWithOneOf(path, CLIENT_PATHS);
  if (!isCustomers) {
    if (authorization !== clients()[base]) throw new Refusal(401, 'UNAUTHORIZED', 'Unknown client');
    return undefined;
  }
  const [, token = ''] = /^Bearer ?(.*)$/.exec(authorization) ?? [];
  const session = bank.sessions.use(token);
  if (!session && !startsWithOneOf(path, OPEN_PATHS))
    throw new Refusal(401, 'UNAUTHORIZED', 'The session has ended');
  return session;
}
