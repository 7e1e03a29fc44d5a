/** A document that the customer accepted. */
export type LegalTemplate = { idDocBantotal: string | number; fileName: string; docType: string };

export type DigitalFolderDocument = {
  id: string | number;
  /** Sometimes includes a time: "Solicitud_2024-03-09 10:15:00". */
  title: string;
  type: string;
  /** The file extension, without the dot. */
  format: string;
};

/** A document in Base64. */
export type DocumentAnswer = { content: string };

export type FixedTermTicketRequest = {
  operationNumber: string | number;
  expirationDate: string;
  interests: number;
  constitutionDate: string;
  amount: number;
  currency: string;
  tnaPercent: number;
  operationDate: string;
  actionToEnd: string;
  affidavit: string | undefined;
};

/** `accountNumber` is the branch, "-" and the account. */
type TicketAccount = { accountNumber: string; currency: string; subAccount: string };

export type ExchangeTicketRequest = {
  creditAccount: TicketAccount;
  creditAmount: number;
  debitAccount: TicketAccount;
  debitAmount: number;
  rate: number;
  taxes?: readonly { type: string; percentage: number; amount?: number }[];
  operationDateTime: string;
};

export type PaymentTicketRequest = {
  amount: number;
  clientId: string;
  controlNumber: string;
  currency: string;
  module: string;
  organizationCode: string;
  paymentDate: string;
  providerAccountNumber: string;
  transactionNumber: string | number;
};

/** Only the token is sent; the name is for the file. */
export type TransferTicketRequest = { destination: { name: string }; token: string };
