import type { MepHistoryItem, MepTenure } from '../../src/services/DollarMepService.types.ts';

export type Tenure = Omit<MepTenure, 'status'> & {
  /** When the customer may have the dollars credited to the account or, once that is ordered, when they arrive. */
  readyAt: Date;
  /** Whether the credit to the account is ordered. */
  isOrdered?: boolean;
};

export type Investor = {
  accountNumber?: string;
  /** Whether bought dollars are credited automatically; `undefined` until the customer has chosen. */
  automatic?: boolean;
  /** The newest first, like the history. */
  tenures: Tenure[];
  history: MepHistoryItem[];
};
