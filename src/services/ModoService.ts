import { LUMONET_URL } from '@/constants/config';
import { AppActions } from '@/store/appSlice';
import Formatter from '@/utils/Formatter';

import { HttpClient } from './http/HttpClient';
import { ServiceError } from './http/ServiceError';
import type * as T from './ModoService.types';
import { newestAnswer } from './newestAnswer';
import { saveDocument } from './saveDocument';

const MODO_URL = `${LUMONET_URL}api/v1/modo`;
const DOCUMENT_URL = `${LUMONET_URL}api/v1/template/api-documentation`;

type Document = { content?: string };

/** What the bank may leave out of a user. */
const userGaps = { cards: [{ card_type: 'DEBIT', last_digits: '' }], accounts: [] } as const;

/** Without a status, a payment isn't decided yet as far as anybody knows. */
const paymentGaps = { status: 'PENDING' } as const;

async function userIn(request: ReturnType<typeof HttpClient.get>): Promise<T.ModoUser> {
  const user = await request.record<T.ModoUser>(userGaps);
  // Every later call needs the token. A user whose phone isn't validated yet gets it then.
  if (!user.accessToken && !user.verification_id) throw new ServiceError(undefined);
  return user;
}

const keepNewest = newestAnswer<T.ModoUser>((user) =>
  // Until the phone is validated, nobody can pay with the wallet: the scanner has to sign in anew.
  AppActions.setModoUserData({ modoUserData: user.verification_id ? undefined : user }),
);

/** The interbank wallet, reached through the bank: linked cards and payments with a merchant's code. */
export const ModoService = {
  /** Signs the customer in and keeps the wallet's user in the store. */
  getUser: (): Promise<T.ModoUser> => keepNewest(() => userIn(HttpClient.get(`${MODO_URL}/user`))),

  /** Writes the wallet's terms to a file and gives its path. */
  async tycModoPdf(): Promise<string> {
    const { content } = await HttpClient.get(`${DOCUMENT_URL}/MODO_TYC/template`).record<Document>();
    return saveDocument('modo_terminos_condiciones.pdf', content);
  },

  getPayDetails: ({ qr, accessToken }: { qr: string; accessToken: string }): Promise<T.ModoQrDetails> =>
    HttpClient.post(`${MODO_URL}/qr`, { qr, accessToken })
      .changesNothing()
      .record<T.ModoQrDetails>({ merchant_name: '' }),

  /** Moves money: never retry it without asking the customer. */
  createPayment: ({
    qr,
    accessToken,
    payment_method,
    total_amount,
    installment,
  }: T.ModoPaymentRequest): Promise<T.ModoPaymentResult> =>
    HttpClient.post(`${MODO_URL}/create/payment`, {
      qr,
      accessToken,
      payment_method,
      total_amount,
      installment,
    }).record<T.ModoPaymentResult>(paymentGaps),

  checkPayment: ({
    bankPaymentId,
    accessToken,
  }: {
    bankPaymentId: string;
    accessToken: string;
  }): Promise<T.ModoPaymentResult> =>
    HttpClient.post(`${MODO_URL}/payment/detail`, { bankPaymentId, accessToken })
      .changesNothing()
      .record<T.ModoPaymentResult>(paymentGaps),

  /** Writes a payment's receipt to a file and gives its path. */
  async receiptModo(payment: T.ModoPaymentResult): Promise<string> {
    const { content } = await HttpClient.post(`${DOCUMENT_URL}/MODO_TICKET/ticket`, {
      merchantName: payment.merchant_name,
      paymentMethod: payment.payment_method?.type,
      totalAmount: payment.total_amount,
      currency: payment.currency,
      createdAt: payment.created_at,
      operationCode: payment.operation_code,
    })
      .changesNothing()
      .record<Document>();
    return saveDocument(`modo_receipt_${Formatter.dateNow('MM_DD_YYYY_HH:mm:ss')}.pdf`, content);
  },

  getMovements: (): Promise<{ tickets: T.ModoPaymentResult[] }> =>
    HttpClient.get(`${MODO_URL}/payment/tickets`).record({ tickets: [{ merchant_name: '' }] }),

  validatePhone: ({
    dni,
    phoneNumber,
    verificationId,
    verificationCode,
  }: T.ModoPhoneValidation): Promise<T.ModoUser> =>
    userIn(
      HttpClient.post(`${MODO_URL}/user/validate`, { dni, phoneNumber, verificationId, verificationCode }),
    ),

  /** Has another code sent to the phone. */
  async refreshPhoneToken({ dni, phoneNumber, verificationId }: T.ModoPhoneRefresh): Promise<void> {
    await HttpClient.post(`${MODO_URL}/user/validate/refresh`, { dni, phoneNumber, verificationId })
      .changesNothing()
      .done();
  },

  /** Links one of the bank's cards. */
  async createCard({
    accessToken,
    cardNumber,
    expirationDate,
  }: {
    accessToken: string;
    cardNumber: string;
    expirationDate: string;
  }): Promise<void> {
    await HttpClient.post(`${MODO_URL}/card/activate`, { accessToken, cardNumber, expirationDate }).done();
  },

  async deleteCard({ accessToken, cardId }: { accessToken: string; cardId: string }): Promise<void> {
    await HttpClient.post(`${MODO_URL}/card/delete`, { accessToken, cardId }).done();
  },
};
