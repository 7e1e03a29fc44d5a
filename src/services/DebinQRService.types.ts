import type { SubAccount } from './subAccountOf';

/** Where a payment stands at the clearing house. */
export const PaymentStatus = {
  PERSISTED: 'PERSISTED',
  INITIATED: 'INITIATED',
  IN_PROCESS: 'IN_PROCESS',
  CREDITED: 'CREDITED',
  /** The shop couldn't be credited, so the customer gets the money back. */
  CREDIT_ERROR: 'CREDIT_ERROR',
} as const;
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus];

/** Who is paid. Goes back to the bank unchanged, including fields that the app doesn't know. */
export type QRAcquirer = {
  name: string;
  identificationNumber: string;
  accountNumber: string;
  [field: string]: unknown;
};

/** The payment that a shop's QR code asks for. */
export type QRPaymentOrder = {
  acquirer: QRAcquirer;
  /** If `totalAmount` is missing or 0, the customer enters the amount. */
  order: { id: string; totalAmount?: number | null; currency: string };
};

export type QRPaymentBody = {
  acquirer: QRAcquirer;
  amount: number | null | undefined;
  currency: string;
  concept: 'PCT';
  transactionQrId: string;
  debitAccount: SubAccount & { alias: string; cbu: string };
  /** The text in the QR code, unchanged. */
  qr: string;
};

export type QRPaymentAnswer = { id: string | number };
export type QRStatusAnswer = { coelsaStatus: PaymentStatus };
