import type { BanTotalFixedTermActionType } from '../../src/services/FixedTermService.types.ts';
import type { Account } from '../frame/Ledger.ts';

/** Amounts in cents, days as "2025-03-10". */
export type Deposit = {
  operation: string;
  account: Account;
  capital: number;
  interest: number;
  rate: number;
  term: number;
  instruction: BanTotalFixedTermActionType;
  created: string;
  end: string;
  isOver: boolean;
};
