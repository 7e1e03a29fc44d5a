import { createHash, createPublicKey, verify } from 'node:crypto';

import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import { type Customer, isPassword, LOGIN_TRIES } from '../frame/Customer.ts';
import { Refusal } from '../frame/Refusal.ts';

type Login = {
  username: string;
  password: string;
  code: string;
  privateDataBiometric: { privateDataEncoded?: string };
};

/** Login with a password or a biometric key, and logout. */
export const session = area({
  routes: {
    'POST api/v1/user/login': (call) => {
      const { username, password, code, privateDataBiometric } = call.body<Login>();
      const customer = findCustomer(call.bank, username);
      const device = deviceOf(customer, code);
      const signature = privateDataBiometric?.privateDataEncoded;
      // A wrong signature doesn't count as a failed attempt: it can't be guessed, and may come from an outdated key.
      if (signature && !isSignature(signature, String(username), customer.biometricKeys.get(device)))
        throw new Refusal(401, 'UNAUTHORIZED');
      admit(customer, Boolean(signature) || isPassword(customer, password));
      return {
        code: device,
        token: call.bank.sessions.start(customer.username, device),
        username: customer.username,
        email: customer.email,
        documentNumber: customer.documentNumber,
        documentType: customer.documentType,
        firstName: customer.firstName,
        lastName: customer.lastName,
        cuil: customer.cuil,
        fiscalDocumentType: 'CUIL',
        referralCode: customer.referralCode,
      };
    },

    'POST api/v1/user/logout/:cuil': (call) => {
      const { token = '' } = call.body<{ token: string }>();
      if (call.param('cuil') !== call.customer.cuil) throw new Refusal(403, 'FORBIDDEN');
      if (call.bank.sessions.use(token)?.username === call.customer.username) call.bank.sessions.end(token);
    },

    'POST api/v1/user/public-key': (call) => {
      const { publicKeyAlgoritm } = call.body<{ publicKeyAlgoritm: string }>();
      if (!readKey(publicKeyAlgoritm)) throw new Refusal(400, 'INVALID_PUBLIC_KEY');
      call.customer.biometricKeys.set(call.device, String(publicKeyAlgoritm));
    },
    'DELETE api/v1/user/public-key': (call) => {
      call.customer.biometricKeys.delete(call.device);
    },
    'GET api/v1/user/public-key/active': (call) => call.customer.biometricKeys.has(call.device),

    'PUT api/v1/device/notification-id': (call) => {
      const { deviceCode, notificationId } = call.body<{ deviceCode: string; notificationId: string }>();
      if (!deviceCode || !notificationId) throw new Refusal(400, 'BAD_REQUEST');
    },
  },
});

function findCustomer({ customers }: Bank, username = '') {
  const found = customers.find((customer) => customer.username === String(username).toLowerCase());
  // The same answer as for a wrong password, so that nobody can find out which user names exist.
  if (!found) throw new Refusal(401, 'UNAUTHORIZED');
  return found;
}

function admit(customer: Customer, isCustomer: boolean) {
  if (!isCustomer) customer.failedLogins += 1;
  if (customer.failedLogins >= LOGIN_TRIES) throw new Refusal(401, 'LOGIN_ATTEMPTS_FAILED');
  if (!isCustomer) throw new Refusal(401, 'UNAUTHORIZED');
  if (customer.state === 'BLOCKED') throw new Refusal(409, 'CREDENTIALS_BLOCKED');
  if (customer.state === 'IN_REVISION') throw new Refusal(409, 'OB_IN_REVISION');
  if (customer.state === 'DISABLED') throw new Refusal(409, 'MANUAL_DISABLED');
  if (customer.password.oldHash) throw new Refusal(401, 'SHA512');
  customer.failedLogins = 0;
}

/** Returns the id of a customer's device. Two customers who share a phone get different ones. */
const deviceOf = ({ username }: Customer, device = '') =>
  createHash('sha256').update(`${username} ${device}`).digest('hex').slice(0, 32);

/** Reads an Ed25519 key, sent as SubjectPublicKeyInfo in Base64. Returns `undefined` for anything else. */
function readKey(text = '') {
  try {
    const key = createPublicKey({ key: Buffer.from(text, 'base64'), format: 'der', type: 'spki' });
    return key.asymmetricKeyType === 'ed25519' ? key : undefined;
  } catch {
    return undefined;
  }
}

function isSignature(signature: string, payload: string, publicKey: string | undefined) {
  const key = readKey(publicKey);
  return (
    key !== undefined && verify(null, Buffer.from(payload), key, Buffer.from(String(signature), 'base64'))
  );
}
