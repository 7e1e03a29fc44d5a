import type { SecondFactorToken } from './SecondFactorToken';
import type { SubAccount } from './subAccountOf';

/** Somebody who may take out the cash that a customer orders. */
export type ExtractionContact = {
  name: string;
  lastName: string;
  documentNumber: string;
  documentType: string;
  /** The address to which the PIN is sent. */
  email: string;
  /** False for customers who take out their own money. */
  active: boolean;
};

export type NewExtractionContactBody = ExtractionContact & { tokenValidate: SecondFactorToken | null };

export type ExtractionOrderBody = {
  /** Whole pesos. */
  amount: number;
  currency: string;
  debitAccount: SubAccount & { alias: string; cbu: string; company: 1 };
  extractionContact: ExtractionContact;
};

/** `dateTo` is a day, "2025-03-10". `page` starts at 1. */
export type ExtractionsPage = { dateTo?: string; page: number; pageSize: number };

/** A past order for cash. */
export type Extraction = {
  operation: {
    /** The day of the order. */
    created: string;
    subAccount: Pick<SubAccount, 'branch' | 'accountNumber' | 'subAccountNumber'>;
  };
  amount: number;
  extractionContact: Pick<ExtractionContact, 'name' | 'lastName' | 'documentNumber' | 'email'> &
    Partial<ExtractionContact>;
};
