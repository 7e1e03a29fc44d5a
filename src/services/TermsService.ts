import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';

/** The products whose terms the bank keeps as a text. */
export const TyCProductEnum = {
  CREDIT_CARD_NEW: 'CREDIT_CARD_NEW',
  DEBIT_CARD_NEW: 'DEBIT_CARD_NEW',
  FIXED_TERM_NEW: 'FIXED_TERM_NEW',
  LOAN_NEW: 'LOAN_NEW',
  ONBOARDING_NEW: 'ONBOARDING_NEW',
} as const;
export type TyCProductEnum = (typeof TyCProductEnum)[keyof typeof TyCProductEnum];

/** Base64 holds bytes: read letter by letter, every accent would come out as two signs. */
const decode = (base64: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0)));

export const TyCTemplateService = {
  /** The terms of a product as plain text; empty when the bank's answer holds none. */
  async getTyC(product: TyCProductEnum): Promise<string> {
    const url = `${LUMONET_URL}api/v1/template/product/tyc/html/${product}`;
    const { template } = await HttpClient.get(url).json<{ template?: string }>();
    return decode(template ?? '');
  },
};
