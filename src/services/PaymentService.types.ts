import type { SavingAccount } from './SavingAccountService.types';

/** A saved service, or something due at one. */
export type ServiceDebt = {
  organizationCode: string;
  organizationDescription: string;
  /** The customer's number at the organization. */
  clientId: string;
  /** 0 in the list of saved services when nothing is due. */
  amount?: number;
  currency?: string;
  symbol?: string;
  paymentDue?: string;
  automaticDebit: boolean;
  /** Whether an amount can be paid though nothing is due. */
  paymentWithoutInvoice: boolean;
  /** The amount to pay: sent with every payment, even if it equals `amount`. */
  alternativeAmount?: number;
  userDescription?: string;
  invoiceId?: string;
  allowUsd?: boolean;
  manuallyAdded?: boolean;
};

/** An entry of the catalogue: a sector, a part of one, or an organization that can be paid. */
export type ServiceOrganization = {
  code: string;
  name: string;
  /** The kind of entries below this one; `undefined` for an organization, which can be paid. */
  childType?: string;
  /** "WITH_INVOICE" takes what is due and nothing else, "WITHOUT_DEBT" any amount. */
  paymentType: string;
  /** Whether it can be paid from a dollar account. */
  allowUsd: boolean;
  /** What the organization calls the customer's number. */
  identificationDescription: string;
  currency: string;
};

export type DebitedAccount = Pick<
  SavingAccount,
  'account' | 'subAccount' | 'cbu' | 'currency' | 'module' | 'symbol'
>;

export type ServicePaymentBody = {
  account: { accountNumber: string } & Omit<DebitedAccount, 'account' | 'symbol'>;
  debt: ServiceDebt;
  organization: ServiceOrganization;
};

/** A paid bill, whether it was paid through `PaymentService` or `PMCService`. */
export type PaymentHistoryItem = {
  amount: number;
  currency: string;
  paymentDate: string;
  controlNumber: string;
  module: string;
  providerAccountNumber: string;
  transactionNumber: string;
  paymentService: { clientId: string; organizationCode: string; organizationDescription: string };
};

export type PaymentHistoryPage = { results: PaymentHistoryItem[] };
