import type { TransferRecord } from '@/services/TransferService.types';

/** A past transfer as its sheet shows it, and the functions that repeat it. */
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
  /** The currency symbol of the account that paid. */
  currency: string | undefined;
  /** The name of the account that paid, not of a person. */
  personFullName: string;
  repeatModalTransfer: (amount: number) => void;
  repeatScheduledTransfer: () => void;
};
