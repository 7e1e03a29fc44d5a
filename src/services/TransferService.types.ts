import type { ContactSubAccount } from './ContactsService.types';
import type { SavingAccount } from './SavingAccountService.types';
import type { SecondFactorToken } from './SecondFactorToken';
import type { SubAccount } from './subAccountOf';

/** Who receives the money: a saved account of a contact, or a destination that the bank has just identified. */
export type TransferDestination = Omit<ContactSubAccount, 'alias'> & {
  alias?: string | undefined;
  /** "CUIL" or "CUIT", where it is known. */
  documentType?: string | undefined;
};

/** A reason for a transfer, as the bank sends it, with `title` and `value` for lists of choices. */
export type TransferReason = {
  code: string;
  description: string;
  /** The reason's code in past transfers. */
  shortCode: string;
  title: string;
  value: string;
};

export type TransferRequest = {
  account: SavingAccount;
  beneficiary: TransferDestination;
  /** Empty when the bank's list of reasons couldn't be loaded. */
  reason: Partial<TransferReason>;
  amount: number;
  reference: string;
  email?: string | undefined;
  /** `null` when the phone is secure. */
  tokenValidate: SecondFactorToken | null;
  /** Whether to keep the destination out of the contacts. */
  contactNotVisible?: boolean | undefined;
};

type Reference = { reference: string; type: 'CBU' | 'ALIAS' };

export type TransferCreateBody = {
  amount: number;
  concept: string | undefined;
  contactAlias: string | undefined;
  contactBank: string;
  contactModule: string;
  contactPersonalData: { documentNumber: string; documentType: string | undefined; fullName: string };
  currency: string;
  destinationReference: Reference;
  notificationEmails: [string] | undefined;
  originReference: Reference;
  ownContact: boolean;
  reference: string;
  sequenceNumber: '';
  source: 'LUMONET_APP';
  contactNotVisible: boolean | undefined;
};

/** `token` identifies the transfer when its receipt is requested. */
export type TransferAnswer = { token: string };

/** A transfer that was made or, when its status is "FAILED", a scheduled one that waits for the customer. */
export type TransferRecord = {
  token: string;
  status: 'COMPLETED' | 'FAILED';
  amount: number;
  currency: string;
  updated: string;
  /** The reason's `shortCode`. */
  concept: string;
  reference: string;
  transactionNumber: string;
  /** Whether the bank made it for a scheduled transfer. */
  programmable: boolean;
  originSubAccount: SubAccount & { alias: string; cbu: string; token: string };
  destinationSubAccount: Pick<ContactSubAccount, 'active' | 'cbu' | 'currency' | 'module' | 'token'> & {
    alias?: string;
    bank?: string;
    logoName?: string;
    contact: { documentNumber: string; documentType: string; fullName: string };
  };
};

export type TransferPage = {
  /** Days, "2025-03-10". */
  dateFrom?: string;
  dateTo?: string;
  pgPage: number;
  pgSize: number;
  /** Whether to include scheduled transfers that wait for the customer. */
  progPending: boolean;
};
