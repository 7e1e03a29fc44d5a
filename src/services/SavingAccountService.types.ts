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
  /** Opaque; names the account in the bank's addresses. */
  token: string;
};

/** The same, completed with what the app shows of it. */
export type SavingAccount = BankAccount & {
  alias: string;
  name: string;
  numberAccount: string;
  numberAccountTicket: string;
  symbol: string | undefined;
  /** Pesos only: the yearly rate paid on the account. */
  paidRate?: string | number | undefined;
  /** Other currencies only: prices as texts with two decimals. */
  buyRate?: string | undefined;
  sellRate?: string | undefined;
  isInvestAccount: boolean;
  order: number;
};
