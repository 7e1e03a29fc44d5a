import type { SubAccount } from './subAccountOf';

/** Where a payment stands at the clearing house. */
export const PaymentStatus = {
  PERSISTED: 'PERSISTED',
  INITIATED: 'INITIATED',
  IN_PROCESS: 'IN_PROCESS',
  CREDITED: 'CREDITED',
  /** The money comes back. */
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

/** What a shop's code stands for. */
export type QRPaymentOrder = {
  acquirer: QRAcquirer;
  /** Without an amount, or with 0, whoever pays says how much. */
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
