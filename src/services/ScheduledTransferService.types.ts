import type { EnumScheduledTransferStatus } from '@/constants/EnumScheduledTransferStatus';
import type { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';

import type { SavingAccount } from './SavingAccountService.types';
import type { SecondFactorToken } from './SecondFactorToken';
import type { TransferDestination, TransferReason } from './TransferService.types';

/** A series of transfers that the bank makes by itself. The names are spelled as the bank spells them. */
export type ScheduledTransferRecord = {
  /** Identifies the series. */
  groupProgramed: string;
  contactFullName: string;
  amount: number;
  currency: string;
  programmableEstate: EnumScheduledTransferStatus;
  programmableType: EnumScheduledTransferType;
  /** The next day it runs on, "2025-03-10". */
  ejecutionDate: string;
  destinationCBU: string;
  bank: string;
  logoName?: string;
};

export type ScheduledTransferRequest = {
  amount: number;
  beneficiary: TransferDestination;
  /** Empty when the bank's list of reasons couldn't be loaded. */
  reason: Partial<TransferReason>;
  account: SavingAccount;
  /** The e-mail address that the bank notifies of the transfer. */
  contactEmail?: string | undefined;
  /** Whether to keep the destination out of the contacts. */
  contactNotVisible?: boolean | undefined;
  /** The first day, "2025-03-10". */
  ejecutionDate: string;
  programmableType: EnumScheduledTransferType;
  /** The code that the customer typed; `null` on a secure phone, which needs none. */
  tokenValidate: SecondFactorToken | null;
};

export type ScheduledTransferCreateBody = {
  amount: number;
  concept: string | undefined;
  contactEmail: string | undefined;
  contactNotVisible: boolean | undefined;
  contactFullName: string;
  currency: string;
  destinationCBU: string;
  destinationDocumentNumber: string;
  ejecutionDate: string;
  originCBU: string;
  programmableType: EnumScheduledTransferType;
  /** Whether the destination was given as a CBU or an alias. Not a text that the customer writes. */
  reference: 'CBU' | 'ALIAS';
};

export type ScheduledTransferEditBody = {
  amount: number;
  ejecutionDate: string;
  /** The record's `groupProgramed`. */
  groupProgrammed: string;
  programmableEstate: Exclude<EnumScheduledTransferStatus, 'FINISHED'>;
  programmableType: EnumScheduledTransferType;
};

export type ScheduledTransferEdit = ScheduledTransferEditBody & { tokenValidate: SecondFactorToken | null };
