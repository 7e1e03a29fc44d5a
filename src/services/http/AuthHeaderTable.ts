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

/** What the app asks for itself, mostly before a login. All else speaks for the customer. */
const CLIENT_PATHS = [
  'api/v1/flows-status',
  'api/v1/tooltip',
  'api/v1/user/forbidden',
  'api/v1/user/login',
  'api/v1/validations',
  'api/v1/version',
];

/** Who a call speaks for, by the beginning of its address. The first rule that fits counts. */
export const AuthHeaderTable: readonly AuthRule[] = [
  // Anybody may read the prices, though they lie among the customer's documents.
  { prefix: `${LUMONET_URL}api/v1/template/pricing-savings-account`, headers: () => basic(LUMONET_CLIENT) },
  ...CLIENT_PATHS.map((path) => ({
    prefix: LUMONET_URL + path,
    headers: () => ({ ...basic(LUMONET_CLIENT), ...emulator }),
  })),
  { prefix: LUMONET_URL, headers: bearer },
  { prefix: ONBOARDING_URL, headers: () => ({ ...basic(ONBOARDING_CLIENT), ...emulator }) },
];
