import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { securePhoneKey } from '@/services/securePhoneKey';

import { type Headers, type Params, Request } from './Request';

/** Adds the second factor to an order's body: the key that marks this phone as secure, or else the typed code. */
async function secured(body: object, secondFactor: SecondFactorToken | null | undefined): Promise<object> {
  const publicKeyOfSecurePhone = await securePhoneKey();
  if (publicKeyOfSecurePhone) return { ...body, publicKeyOfSecurePhone };
  return secondFactor ? { ...body, secondFactorToken: secondFactor.token } : body;
}

/**
 * Makes every call to the bank: `await HttpClient.get(url).record<Answer>()`. The last method sends the call and checks
 * the answer: a `record`, a `list`, a `flag`, a `number`, or only that the call is `done`. Any other answer, such as
 * the HTML page of a proxy, throws a `ServiceError`. There are no retries.
 */
export const HttpClient = {
  get: (url: string, params?: Params, headers: Headers = {}) =>
    new Request('GET', url, params, undefined, headers),

  post: (url: string, body?: unknown, headers: Headers = {}) =>
    new Request('POST', url, undefined, body, headers),

  put: (url: string, body?: unknown, headers: Headers = {}) =>
    new Request('PUT', url, undefined, body, headers),

  dilit: (url: string, body?: unknown, headers: Headers = {}) =>
    new Request('DELETE', url, undefined, body, headers),

  async securePost(
    url: string,
    body: object,
    secondFactor: SecondFactorToken | null | undefined,
    headers: Headers = {},
  ) {
    return HttpClient.post(url, await secured(body, secondFactor), headers);
  },

  async securePut(
    url: string,
    body: object,
    secondFactor: SecondFactorToken | null | undefined,
    headers: Headers = {},
  ) {
    return HttpClient.put(url, await secured(body, secondFactor), headers);
  },
};
