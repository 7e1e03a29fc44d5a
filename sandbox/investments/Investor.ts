import type { MepHistoryItem, MepTenure } from '../../src/services/DollarMepService.types.ts';

export type Tenure = Omit<MepTenure, 'status'> & {
  /** When the bank has done its part: the customer may go on or, once they are ordered, has the dollars. */
  readyAt: Date;
  /** On its way into the account. */
  isOrdered?: boolean;
};

export type Investor = {
  accountNumber?: string;
  /** Whether bought dollars reach the account by themselves. Nothing before the customer has chosen. */
  automatic?: boolean;
  /** The newest first, like the history. */
  tenures: Tenure[];
  history: MepHistoryItem[];
};
