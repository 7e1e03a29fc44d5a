import type {
  AccountStatusEnum,
  EUnitTimeHistoricalGeneral,
  FundRiskEnum,
  FundStatusEnum,
  MovementFciTypes,
  TenureStatusEnum,
} from '@/constants/EnumFunds';

import type { SecondFactorToken } from './SecondFactorToken';

/** `percentage` is the item's share of the fund, from 0 to 100. */
export type FciCompositionItem = { name: string; percentage: number };

export type FciFund = {
  id: number | string;
  /** Identifies the fund in all calls but that of its history, which takes the `id`. */
  species: string;
  name: string;
  fundStatus: FundStatusEnum;
  fundRisk: FundRiskEnum;
  /** "ARS" when absent. */
  currency?: string;
  minAmount?: number;
  /** Opening and closing time, as texts to show. */
  timeFrom?: string;
  timeTo?: string;
  /** Empty while the fund is in SERVICE_ERROR. */
  fundDetail: {
    /** Zero while the fund has no price. */
    sharePrice?: number;
    /** What the whole fund is worth. */
    volume?: number;
    composition: FciCompositionItem[];
    /** In percent. */
    yearPerformant?: number;
    monthPerformant?: number;
  };
};

/** The bank's codes for the customer's account, which orders send back. 0 is a code, too. */
export type FciAccount = {
  accountNumber: string;
  operationType: string | number;
  subOperation: string | number;
};

/** What the customer has in a fund, or an order that is under way. */
export type FciTenureItem = {
  specie: string;
  fciName: string;
  status: TenureStatusEnum;
  /** What a settled holding is worth. */
  totalAmount?: number;
  /** The amount of an order under way; negative when money is taken out. */
  investmentAmount?: number;
  /** What a settled holding has gained since yesterday. */
  performanceAmount?: number;
};

export type FciTenure = {
  account?: Partial<FciAccount>;
  accountStatus?: AccountStatusEnum;
  tenure?: FciTenureItem[];
};

export type FciOperationsQuery = {
  pageSize: number;
  /** The first is 1. */
  page: number;
  operation: { status: TenureStatusEnum };
};

export type FciOperation = {
  id: number | string;
  operation: { created: string; account: string; status: TenureStatusEnum };
  fciSpecie: string;
  type: MovementFciTypes;
  currency: string;
  /** In shares. */
  count: number;
  amount: number;
  price: number;
  operationNumber: string;
  transactionNumber: string;
};

export type FciOperationsAnswer = {
  page: number;
  totalPages: number;
  totalItems: number;
  results: FciOperation[];
};

export type FciOrderRequest = {
  account: { operation: 0 } & Partial<FciAccount>;
  amount: number;
  /** The number of the customer's document, not their CUIL. */
  cuil: string;
  shareCount: number;
  sharePrice: number;
  fciSpecie: string;
  /** Only for subscriptions. */
  currency?: string;
  /** Only for rescues: whether `amount` counts instead of `shareCount`. */
  inMoney?: boolean;
  tokenValidate: SecondFactorToken | null;
};

export type FciHistoricalQuery = {
  documentNumber: string;
  unitTime: EUnitTimeHistoricalGeneral;
  fundId: FciFund['id'];
  /** The number of points. Default: five. */
  limit?: number;
};

/** What the customer had in the fund at the end of a day. */
export type FciHistoricalPoint = { date: string; tenure: number };
