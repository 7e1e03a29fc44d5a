import { LUMONET_URL } from '@/constants/config';
import { base64ToText } from '@/utils/base64';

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

export const TyCTemplateService = {
  /** The terms of a product as plain text; empty when the bank's answer holds none. */
  async getTyC(product: TyCProductEnum): Promise<string> {
    const url = `${LUMONET_URL}api/v1/template/product/tyc/html/${product}`;
    const { template } = await HttpClient.get(url).record<{ template?: string }>();
    return base64ToText(template ?? '');
  },
};
