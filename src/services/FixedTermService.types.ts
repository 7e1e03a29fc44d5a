import type { SubAccount } from './subAccountOf';

/** What becomes of a deposit at its end, in the bank's words. */
export const BanTotalFixedTermActionType = {
  CREDIT_IN_ACCOUNT: 'CREDIT_ALL',
  RENEW_CAPITAL: 'RENEW_ONLY_CAPITAL',
  RENEW_CAPITAL_AND_INTEREST: 'AUTOMATICALLY_RENEW',
} as const;
export type BanTotalFixedTermActionType =
  (typeof BanTotalFixedTermActionType)[keyof typeof BanTotalFixedTermActionType];

/** A deposit as the bank lists it. Amounts are in its currency, rates in percent a year, terms in days. */
export type FixedTermRow = {
  operation: string;
  accountId: string;
  branch: string;
  account: string;
  subOperation: string;
  currency: string;
  instruction: BanTotalFixedTermActionType;
  modality: string;
  amount: number;
  interests: number;
  rate: number;
  creationDate: string;
  endDate: string;
  term?: number;
  notificationStatus?: string;
  statusCode?: string;
  status?: string;
  operationDate: string;
  statusType: 'ACTIVE' | 'INACTIVE';
};

export type FixedTerm = {
  /** The operation number, or the app's own name for a deposit that the bank lists without one. */
  id: string;
  operationNumber: string;
  rawAccount: string;
  numberAccount: string;
  currencyCode: string;
  instruction: BanTotalFixedTermActionType;
  modality: string;
  capital: number;
  interest: number;
  tna: number;
  creationDate: string;
  expirationDate: string;
  period: number;
  accountNumber: string;
  /** Without the interest. */
  amountToPay: number;
  notificationStatus: string | undefined;
  number: string;
  statusCode: string | undefined;
  status: string | undefined;
  operationDate: string;
  statusType: 'ACTIVE' | 'INACTIVE';
};

/** What a deposit would bring, for one term. */
export type FixedTermSimulationRow = {
  term: number;
  rate: number;
  capital: number;
  interests: number;
  currency: string;
  instruction: BanTotalFixedTermActionType;
  expirationDate: string;
  creationDate: string;
  /** Whether the customer typed this term instead of picking a usual one. */
  special?: boolean;
};

export type FixedTermSimulation = {
  capital: number;
  interest: number;
  tna: number;
  realPeriod: number;
  expirationDate: string;
  creationDate: string;
  totalAmountToPay: () => number;
};

export type FixedTermQuestion = {
  capital: number;
  currencyCode: string;
  /** Days; several terms are parted by commas. */
  term: number | string;
};

export type FixedTermCreateRequest = {
  account: SubAccount & { alias: string; cbu: string; company: string };
  capital: number;
  currency: string;
  instruction: BanTotalFixedTermActionType;
  interest: number;
  modality: 'TRADITIONAL';
  rate: number;
  source: 'LUMONET_APP';
  term: number;
};
