import type { Bank } from './Bank.ts';
import { Refusal } from './Refusal.ts';

/** Beginnings of the paths that the app calls with its own credentials. All others but `OPEN_PATHS` need a logged-in customer. */
const CLIENT_PATHS = [
  'api/v1/flows-status',
  'api/v1/template/pricing-savings-account',
  'api/v1/tooltip',
  'api/v1/user/forbidden',
  'api/v1/user/login',
  'api/v1/validations',
  'api/v1/version',
];

/** Beginnings of the paths called without a login: customers who forgot their password confirm their phone first. */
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

/** Returns the session that a call belongs to, if any. Refuses a call without the authorization that its path needs. */
export function authorise(bank: Bank, base: 'lumonet' | 'onboarding', path: string, authorization = '') {
  if (base === 'onboarding' || startsWithOneOf(path, CLIENT_PATHS)) {
    if (authorization !== clients()[base]) throw new Refusal(401, 'UNAUTHORIZED', 'Unknown client');
    return undefined;
  }
  const [, token = ''] = /^Bearer ?(.*)$/.exec(authorization) ?? [];
  const session = bank.sessions.use(token);
  if (!session && !startsWithOneOf(path, OPEN_PATHS))
    throw new Refusal(401, 'UNAUTHORIZED', 'The session has ended');
  return session;
}
