import { LUMONET_CLIENT, LUMONET_URL, ONBOARDING_CLIENT, ONBOARDING_URL } from '@/constants/config';
import { isEmulator } from '@/platform/device';
import SessionStore from '@/store/SessionStore';

type AuthRule = { prefix: string; headers: () => Record<string, string> };

const basic = ({ id, secret }: { id: string; secret: string }) => ({
  Authorization: `Basic ${btoa(`${id}:${secret}`)}`,
});
const emulator = { 'X-Emulator': String(isEmulator) };
/** Built for each call, so that it carries the token of the current session. */
const bearer = () => ({ Authorization: `Bearer ${SessionStore.user.token}` });

/** Paths called with the app's own credentials, mostly before a login. All others need the customer's token. */
const CLIENT_PATHS = [
  'api/v1/flows-status',
  'api/v1/tooltip',
  'api/v1/user/forbidden',
  'api/v1/user/login',
  'api/v1/validations',
  'api/v1/version',
];

/** Authorization headers by the beginning of the URL. The first rule that matches counts. */
export const AuthHeaderTable: readonly AuthRule[] = [
  // The price list is public, although its path lies among the customer's documents.
  { prefix: `${LUMONET_URL}api/v1/template/pricing-savings-account`, headers: () => basic(LUMONET_CLIENT) },
  ...CLIENT_PATHS.map((path) => ({
    prefix: LUMONET_URL + path,
    headers: () => ({ ...basic(LUMONET_CLIENT), ...emulator }),
  })),
  { prefix: LUMONET_URL, headers: bearer },
  { prefix: ONBOARDING_URL, headers: () => ({ ...basic(ONBOARDING_CLIENT), ...emulator }) },
];
