import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { securePhoneKey } from '@/services/securePhoneKey';

import { type Headers, type Params, Request } from './Request';

/** The body of an operation with what proves that the customer wants it: a secure phone's key, else the code. */
async function secured(body: object, secondFactor: SecondFactorToken | null | undefined): Promise<object> {
  const publicKeyOfSecurePhone = await securePhoneKey();
  if (publicKeyOfSecurePhone) return { ...body, publicKeyOfSecurePhone };
  return secondFactor ? { ...body, secondFactorToken: secondFactor.token } : body;
}

/**
 * The one way to the bank: `await HttpClient.get(url).record<Answer>()`. The last word sends the call and says what
 * must come back: a `record`, a `list`, a `flag`, a `number`, or nothing but that it is `done`. Everything else, a page
 * of somebody on the way among it, is a failed call, and throws a `ServiceError`. Nothing is repeated.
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
