import axios, { type AxiosResponse } from 'axios';

import { brand, carrier, model, systemName, systemVersion, versionName } from '@/platform/device';

/** The one connection to the bank. Only `Request` uses it, which loads it with the first call. */
export const httpInstance = axios.create({
  withCredentials: true,
  timeout: 120_000,
  // A browser keeps Set-Cookie from scripts. There the bank hands its token over in a cookie that they may read.
  xsrfCookieName: 'xsrf-token',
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
      'device-so': `${systemName} ${systemVersion}`,
    },
  },
});

// The phone names its carrier late, or never.
void carrier().then((name) => {
  if (name) httpInstance.defaults.headers.common['device-carrier'] = name;
});

let xsrfToken = '';

/**
 * On phones the bank's cookies come joined in one text, where the token's follows the session's. The token is
 * kept when the customer logs out.
 */
function keepXsrfToken(response: AxiosResponse | undefined): void {
  const cookies = [response?.headers['set-cookie'] ?? []].flat().join(', ');
  for (const pair of cookies.split(';')) {
    const [name, ...value] = pair.split('=');
    if (name?.trim() === 'HttpOnly, XSRF-TOKEN') xsrfToken = value.join('=').trim();
  }
}

httpInstance.interceptors.request.use((config) => {
  if (xsrfToken) config.headers.set('X-XSRF-TOKEN', xsrfToken);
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
