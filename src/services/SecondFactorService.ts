import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';
import type { SecondFactorToken } from './SecondFactorToken';

const SECOND_FACTOR_URL = `${LUMONET_URL}api/v1/second-factor`;

/** A signed token that later calls carry as proof. */
type Proof = { token: string };

/** The codes that confirm an operation, by e-mail and by SMS. */
export const SecondFactorService = {
  /** Belongs to the bank's interface, but no screen needs it: `sendSecondFactor` sends the code. */
  requestSecondFactor: (): Promise<unknown> => HttpClient.get(SECOND_FACTOR_URL).evenAfterLogout().done(),

  validateSecondFactor: (record: SecondFactorToken): Promise<Proof> =>
    HttpClient.post(SECOND_FACTOR_URL, record).changesNothing().record(),

  /** E-mails the customer a new code of 8 digits. */
  sendSecondFactor: (): Promise<unknown> =>
    HttpClient.get(`${SECOND_FACTOR_URL}/send`).evenAfterLogout().done(),

  /** Sends a code to the customer's phone. */
  sendSmsCode: (): Promise<unknown> =>
    HttpClient.post(`${SECOND_FACTOR_URL}/phone-validation/start`, {}).changesNothing().done(),

  validateSmsCode: ({ code }: { code: string }): Promise<Proof> =>
    HttpClient.post(`${SECOND_FACTOR_URL}/phone-validation/finish`, { code }).changesNothing().record(),
};
