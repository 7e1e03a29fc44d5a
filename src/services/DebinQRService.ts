import { LUMONET_URL } from '@/constants/config';

import type * as T from './DebinQRService.types';
import { HttpClient } from './http/HttpClient';
import type { SavingAccount } from './SavingAccountService.types';
import { subAccountOf } from './subAccountOf';

const QR_URL = `${LUMONET_URL}api/v1/debin/qr`;

/** Pays a shop's QR code straight from the account. Only older pages use it. */
export const DebinQRService = {
  getPaymentOrder: (qr: string) =>
    HttpClient.get(`${QR_URL}/payment-order`, { qr }).record<T.QRPaymentOrder>(),

  getPaymentStatus: (id: T.QRPaymentAnswer['id']) =>
    HttpClient.get(`${QR_URL}/${encodeURIComponent(id)}`).record<T.QRStatusAnswer>(),

  /** Moves money: never retry it without asking the customer. */
  createPayment({ acquirer, order }: T.QRPaymentOrder, qr: string, account: SavingAccount) {
    const body: T.QRPaymentBody = {
      acquirer,
      amount: order.totalAmount,
      currency: order.currency,
      concept: 'PCT',
      transactionQrId: order.id,
      debitAccount: { ...subAccountOf(account), alias: account.alias, cbu: account.cbu },
      qr,
    };
    return HttpClient.post(`${QR_URL}/payment`, body).record<T.QRPaymentAnswer>();
  },
};
