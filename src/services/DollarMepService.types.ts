import type { EnumFlow, EnumInstrument, MepTermType, TENURES_STATUS } from '@/constants/EnumInvestments';

import type { SecondFactorToken } from './SecondFactorToken';

/** The investment account, as the store holds it. */
export type MepAccountState = {
  /** `undefined` before the first look-up, `null` after a failed one. */
  hasMepAccount: boolean | null | undefined;
  /** The bank's answer. Its `accountNumber` identifies the account in other calls. */
  raw?: { accountNumber?: string; [field: string]: unknown };
  /** Why the look-up failed: a plain text, or {title, body} as JSON. */
  errorMessage?: string;
  currency?: 'MEP';
  isInvestAccount?: true;
};

export type MepUserStatus = { status: string; reason: string; enabledProducts: string[] };

export type MepSettings = {
  /** The smallest purchase or sale, in dollars. */
  minimumUsdAmount: number;
  /** The largest purchase or sale, in pesos. */
  maximumArsAmount: number;
  maxParkingDays: number;
  /** Whether the customer has a monthly limit; `availableArsAmount` is what is left of it. */
  userNseD1: boolean;
  availableArsAmount: number;
};

/** The price of a dollar in pesos. Only that of an immediate purchase comes with today's variation. */
export type MepPrice = {
  /** 0 while there is none. */
  price: number;
  /** In percent. */
  variationPrice?: number;
  /** In pesos. */
  variationArs?: number;
};

/** Bought dollars that aren't in the account yet. */
export type MepTenure = {
  status: TENURES_STATUS;
  createDate: string;
  creditAvailableDate: string;
  /** The dollars expected when settled at once; `creditAmount24` when settled after a day. */
  creditAmount: number;
  creditAmount24: number;
  quantityDays: number;
  quantityTitles: number;
  flow: EnumFlow;
};

export type MepHistoryItem = {
  id: number;
  instrument: EnumInstrument;
  /** Credits are in dollars, debits in pesos. */
  flow: EnumFlow;
  amount: number;
  creditAmount: number;
  ticketId: string;
  operation: { created: string; subAccount: { accountNumber: string } };
};

export type MepHistoryPage = { results: MepHistoryItem[]; page: number; totalItems: number };
export type MepHistoryFilter = { dateFrom?: string; dateTo?: string; page: number; pageSize: number };

export type MepPurchase = {
  tokenValidate: SecondFactorToken | null | undefined;
  /** In pesos. */
  debitAmount: number;
  rate: number;
  term: MepTermType;
};

/** The statements of one year. */
export type MepStatementYear = { title: string; data: string[] };

export type MepHistoricalPrice = { quotationDate: string; price: number | string };

export type InvestorOption = { id: number | string; score: number; label: string };
export type InvestorProfileQuestion = {
  questions: { title: string; details: { options: InvestorOption[] } }[];
};
/** `id` is the question's place, counted from 1. */
export type InvestorTestAnswer = { id: number; option: InvestorOption };
export type InvestorProfileStatus = { profile: string };
