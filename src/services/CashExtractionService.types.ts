import type { SecondFactorToken } from './SecondFactorToken';

/** Somebody who may take out the cash that a customer orders. */
export type ExtractionContact = {
  name: string;
  lastName: string;
  documentNumber: string;
  documentType: string;
  /** Gets the PIN. */
  email: string;
  /** False for customers who take out their own money. */
  active: boolean;
};

export type NewExtractionContactBody = ExtractionContact & { tokenValidate: SecondFactorToken | null };

export type ExtractionOrderBody = {
  /** Whole pesos. */
  amount: number;
  currency: string;
  debitAccount: {
    accountNumber: string;
    alias: string;
    branch: string;
    cbu: string;
    company: 1;
    currency: string;
    module: string;
    operationType: string;
    subAccountNumber: string;
  };
  extractionContact: ExtractionContact;
};

/** An order of the past. */
export type Extraction = {
  operation: {
    /** The day. */
    created: string;
    subAccount: { branch: string; accountNumber: string; subAccountNumber: string };
  };
  amount: number;
  extractionContact: Pick<ExtractionContact, 'name' | 'lastName' | 'documentNumber' | 'email'> &
    Partial<ExtractionContact>;
};
