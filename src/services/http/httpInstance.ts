import axios, { type AxiosResponse } from 'axios';

import { XSRF_TOKEN } from '@/constants/storageKeys';
import { brand, carrier, model, systemName, systemVersion, versionName } from '@/platform/device';
import * as storage from '@/platform/storage';
import { noop } from '@/utils/noop';

/** The one connection to the bank. Only `Request` uses it, which loads it with the first call. */
export const httpInstance = axios.create({
  withCredentials: true,
  timeout: 120_000,
  xsrfCookieName: 'XSRF-TOKEN', // for browsers, which hide Set-Cookie from scripts
  xsrfHeaderName: 'x-xsrf-token',
  // `Request` reads the answer, which may be a page instead of JSON.
  responseType: 'text',
  transformResponse: (body: string) => body,
  headers: {
    common: {
      accept: 'application/json',
      'Cache-Control': 'no-cache',
      'X-Client': 'lumonet',
      'x-version': versionName,
      'device-model': model,
      'device-brand': brand,
      'device-carrier': carrier,
      'device-so': `${systemName} ${systemVersion}`,
    },
  },
});

/**
 * Phones keep the bank's cookies after the app is closed, so the XSRF token that belongs to them is stored, too. It
 * needs no safer place: the cookie beside it holds the same value.
 */
let xsrfToken = storage.getItem(XSRF_TOKEN).catch(() => null);

/**
 * Phones get the bank's cookies joined into one text, where the XSRF token follows the session cookie. The token is
 * kept when the customer logs out.
 */
function keepXsrfToken(response: AxiosResponse | undefined): void {
  if (!response?.config.withCredentials) return; // the phone ignores this answer's cookies
  const cookies = [response.headers['set-cookie'] ?? []].flat().join(', ');
  for (const pair of cookies.split(';')) {
    const [name, ...value] = pair.split('=');
    if (name?.trim() !== 'HttpOnly, XSRF-TOKEN') continue;
    const token = value.join('=').trim();
    xsrfToken = Promise.resolve(token);
    storage.setItem(XSRF_TOKEN, token).catch(noop);
  }
}

httpInstance.interceptors.request.use(async (config) => {
  const token = await xsrfToken;
  if (token) config.headers.set('X-XSRF-TOKEN', token);
  return config;
});
httpInstance.interceptors.response.use(
  (response) => {
    keepXsrfToken(response);
    return response;
  },
  (error) => {
    keepXsrfToken(error.response);
    throw error;
  },
);
