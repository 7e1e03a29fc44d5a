import type { SavingAccount } from './SavingAccountService.types';

export type AccountCurrency = 'ARS' | 'USD' | 'EUR';

/** An account that a contact can be paid on. */
export type ContactSubAccount = {
  token: string;
  /** The 22 digits of a CBU or CVU. */
  cbu: string;
  /** Absent when the account was saved by its CBU or CVU. */
  alias?: string;
  bank: string;
  currency: AccountCurrency;
  /** Names the bank's logo: see `bankDidi`. */
  logoName?: string;
  active: boolean;
  contactName: string;
  contactDocumentNumber: string;
  module: string;
};

/** A person or company in the customer's address book. One entry holds the customer's own accounts elsewhere. */
export type TransferContact = {
  /** CUIT or CUIL. */
  documentNumber: string;
  documentType: string;
  fullName: string;
  /** The customer's own description of the contact. */
  descriptionName?: string;
  token: string;
  subAccounts: ContactSubAccount[];
};

/** The account behind a typed CBU, CVU or alias, and its owners. */
export type ContactInfo = {
  currency: AccountCurrency;
  active: boolean;
  bankDescription: string;
  cbu: string;
  ownerName: string;
  module: string;
  members: { cuit: string; name: string; personType: string; cbu: string }[];
};

export type ContactCheck = {
  currency: string;
  /** As the customer typed it. */
  text: string;
  accounts: readonly SavingAccount[];
};

export type ContactCreation = ContactCheck & {
  beneficiary: ContactInfo;
  descriptionName?: string | undefined;
};

export type ContactUpdateBody = {
  /** Empty to remove it. */
  descriptionName: string;
  token: string;
  tokenSubAccount: string;
  email: string;
};
