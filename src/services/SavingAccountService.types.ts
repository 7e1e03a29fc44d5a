import type { DrawingName } from '@/theme/drawings/DrawingName';

export const EnumAccountStatus = {
  ACTIVE: 'ACTIVE',
  CREDIT_BLOCK: 'CREDIT_BLOCK',
  DEBIT_BLOCK: 'DEBIT_BLOCK',
  TOTAL_BLOCK: 'TOTAL_BLOCK',
  DEACTIVE: 'DEACTIVE',
} as const;
export type EnumAccountStatus = (typeof EnumAccountStatus)[keyof typeof EnumAccountStatus];

/** A savings account as the bank sends it. */
export type BankAccount = {
  account: string;
  availableBalance: number;
  branch: string;
  cbu: string;
  company: string;
  /** The balance shown everywhere and used for every check of an amount. */
  countableBalance: number;
  currency: string;
  endDate: string;
  moduleDescription: string;
  operationTypeDescription: string;
  module: string;
  operationType: string;
  status: EnumAccountStatus;
  subAccount: string;
  /** Opaque id of the account in the bank's URLs. */
  token: string;
};

/** A savings account, completed with what the app shows of it. */
export type SavingAccount = BankAccount & {
  alias: string;
  name: string;
  numberAccount: string;
  numberAccountTicket: string;
  /** The currency's sign, or its code if the app knows no sign: the amounts must not look like pesos. */
  symbol: string;
  /** Pesos only: the yearly rate paid on the account. */
  paidRate?: string | number | undefined;
  /** Other currencies only: prices as texts with two decimals, empty after a failure; `undefined` until loaded. */
  buyRate?: string | undefined;
  sellRate?: string | undefined;
  isInvestAccount: boolean;
  order: number;
};

export const LimitType = { TRANSFER: 'TRANSFER', EXTRACTION: 'EXTRACTION', PMC: 'PMC' } as const;
export type LimitType = (typeof LimitType)[keyof typeof LimitType];

/** What the bank means by `available` depends on the type: for transfers what is left, for cash the day's total. */
export type AccountLimits = { operationLimit: number; used: number; available: number };

export type Movement = {
  date: string;
  /** The date that the list groups and orders by. */
  operationDate: string;
  transactionNum: string;
  movementCode: string;
  description: string;
  reference: string;
  /** Negative when the account paid. */
  amount: number | string;
  balance: number;
  /** The name of a drawing, possibly empty. */
  didi: DrawingName | '';
  categoryTitle: string;
};

export type MovementsPage = {
  actualPage: number;
  totalPages: number;
  totalItems: number;
  movements: Movement[];
};

export type MovementsTotals = { income: number; expenses: number };

/** Which movements are asked for; `accountNumber` is the account's token. */
export type MovementsFilter = {
  pageSize: number;
  pageNumber: number;
  dateFrom: string;
  dateTo: string;
  accountNumber: string;
  categories?: readonly string[];
};

export type Statement = { date: string };
