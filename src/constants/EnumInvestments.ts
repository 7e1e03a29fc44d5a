import { named } from './named';

/** Why an investment account isn't there. */
export const MEP_ERROR_CODES = {
  DOLLAR_MEP_ACCOUNT_NOT_EXIST: 'DOLLAR_MEP_ACCOUNT_NOT_EXIST',
  HIGYRUS_ACCOUNT_NOT_FOUND: 'DOLLAR_MEP_HIGYRUS_ACCOUNT_NOT_FOUND',
  MEP_SUBACCOUNT_CREATION_FAILED: 'DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED',
  ERROR_SERVICE: 'ERROR_500',
  DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED: 'DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED',
  DOLLAR_MEP_ACCOUNT_CREATION_FAILED: 'DOLLAR_MEP_ACCOUNT_CREATION_FAILED',
} as const;

/** Bought dollars on their way to the account. */
export const TENURES_STATUS = named('SELL_AVAILABLE', 'PARKING', 'PENDING', 'LIQUIDATION');
export type TENURES_STATUS = keyof typeof TENURES_STATUS;

export const EnumFlow = named('DEBIT', 'CREDIT', 'SYNTHETIC');
export type EnumFlow = keyof typeof EnumFlow;

/** The bonds behind a purchase or a sale of dollars. */
export const EnumInstrument = named('AY24', 'AY24D', 'AL30', 'AL30D');
export type EnumInstrument = keyof typeof EnumInstrument;

/** When a purchase is settled: at once, or after a day. */
export const MepTermType = named('SPOT', 'TWENTY_FOUR_HOURS');
export type MepTermType = keyof typeof MepTermType;
