import type { TransferRecord } from '@/services/TransferService.types';

/** A past transfer as its sheets show it, and what can be done with it. */
export type TransferHistoryData = Pick<
  TransferRecord,
  | 'token'
  | 'originSubAccount'
  | 'destinationSubAccount'
  | 'amount'
  | 'reference'
  | 'concept'
  | 'updated'
  | 'transactionNumber'
  | 'programmable'
> & {
  /** The sign of the origin's currency. */
  currency: string | undefined;
  /** The name of the account that paid. */
  personFullName: string;
  repeatModalTransfer: (amount: number) => void;
  repeatScheduledTransfer: () => void;
};
