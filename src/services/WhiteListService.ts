import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';

/** The features that only some customers see. */
export const WhiteTypes = {
  DEBIT_CARD: 'DEBIT_CARD',
  DOLLAR_MEP: 'DOLLAR_MEP',
  QR_PAYMENT: 'QR_PAYMENT',
  DOC_IN_APP: 'DOC_IN_APP',
  CRYPTOCURRENCY: 'CRYPTOCURRENCY',
  REPEAT_TRANSFER: 'REPEAT_TRANSFER',
  MODO: 'MODO',
  PAYMENTS_V2: 'PAYMENTS_V2',
  FCI: 'FCI',
} as const;
export type WhiteTypes = (typeof WhiteTypes)[keyof typeof WhiteTypes];

export const WhiteListService = {
  /** Any answer of the bank says yes and any failure no: the bank refuses the call of a customer who isn't listed. */
  enabledCuil: (type: WhiteTypes): Promise<boolean> =>
    HttpClient.get(`${LUMONET_URL}api/v1/whitelist`, { type })
      .done()
      .then(
        () => true,
        () => false,
      ),
};
