import { createHash, randomBytes } from 'node:crypto';

import type { CustomerSeed, CustomerState } from '../customers/CustomerSeed.ts';
import { PASSWORD } from '../customers.ts';

export type Customer = {
  username: string;
  situation: string;
  firstName: string;
  lastName: string;
  documentType: 'DNI';
  documentNumber: string;
  cuil: string;
  email: string;
  phone: { countryCode: string; areaCode: string; number: string; validated: boolean };
  referralCode: string;
  state: CustomerState;
  password: PasswordRecord;
  failedLogins: number;
  /** The public keys for logins by fingerprint or face, by device. */
  biometricKeys: Map<string, string>;
  /** The keys of the phones that this customer declared secure. */
  securePhones: string[];
};

type PasswordRecord = { salt: string; hash: string; oldHash: boolean };

export const LOGIN_TRIES = 3;

/** The key with which automated runs of the app pass the second factor. Only a bank started for them accepts it. */
const testKey =
  process.env.EXPO_PUBLIC_RUNNING_TEST === 'true' && process.env.EXPO_PUBLIC_TEST_SECURE_PHONE_KEY;

const sha512 = (text: string) => createHash('sha512').update(text).digest('hex');

/** Salts and hashes `sent`, the SHA-512 that the app sends instead of the password. */
export function passwordRecord(sent: string, oldHash = false): PasswordRecord {
  const salt = randomBytes(8).toString('hex');
  return { salt, hash: sha512(salt + sent), oldHash };
}

export const isPassword = ({ password }: Customer, sent: unknown) =>
  typeof sent === 'string' && sha512(password.salt + sent) === password.hash;

export const hasFirstPassword = (customer: Customer) => isPassword(customer, sha512(PASSWORD));

/** The keys of a customer who has registered no phone. */
export const noPhones = () => ({
  biometricKeys: new Map<string, string>(),
  securePhones: testKey ? [testKey] : [],
});

export function customerOf(seed: CustomerSeed): Customer {
  const { username, situation, firstName, lastName, documentNumber } = seed;
  return {
    username,
    situation,
    firstName,
    lastName,
    documentType: 'DNI',
    documentNumber,
    cuil: cuilOf(documentNumber),
    email: seed.email ?? `${username}@correo.example`,
    phone: {
      countryCode: '54',
      ...(seed.phone ?? { areaCode: '11', number: `5${documentNumber.slice(-7)}`, validated: true }),
    },
    // Six letters and digits, the length that the app's field for a referral code takes.
    referralCode: `${username.replaceAll('_', '').slice(0, 3).toUpperCase().padEnd(3, 'X')}${documentNumber.slice(-3)}`,
    state: seed.state ?? 'ACTIVE',
    password: passwordRecord(sha512(PASSWORD), seed.oldHash),
    failedLogins: seed.noTriesLeft ? LOGIN_TRIES : 0,
    ...noPhones(),
  };
}

/** Returns a person's tax number, with its check digit. */
function cuilOf(documentNumber: string) {
  const digits = `20${documentNumber.padStart(8, '0')}`;
  const weights = [5, 4, 3, 2, 7, 6, 5, 4, 3, 2];
  const sum = weights.reduce((total, weight, index) => total + weight * Number(digits[index]), 0);
  const check = 11 - (sum % 11);
  // With the prefix 20, a remainder of 1 gives no check digit: these numbers begin with 23 and end in 9.
  if (check === 10) return `23${digits.slice(2)}9`;
  return `${digits}${check === 11 ? 0 : check}`;
}
