import { named } from './named';

export const MovementFciTypes = named('RESCUE', 'SUBSCRIPTION');
export type MovementFciTypes = keyof typeof MovementFciTypes;

/** The risk levels of funds, which are also the names of the investor profiles. */
export const FundRiskEnum = named('CAUTELOSO', 'EXPLORADOR', 'AVENTURERO');
export type FundRiskEnum = keyof typeof FundRiskEnum;

/** The states of a fund. Only an open one accepts every order. */
export const FundStatusEnum = named('OPEN', 'CLOSED', 'SERVICE_ERROR');
export type FundStatusEnum = keyof typeof FundStatusEnum;

/** The states of a holding or an order: settled (`OK`), still in process, or failed. */
export const TenureStatusEnum = named('OK', 'IN_PROCESS', 'PENDING', 'FAILED');
export type TenureStatusEnum = keyof typeof TenureStatusEnum;

export const AccountStatusEnum = named('ACTIVE', 'INACTIVE');
export type AccountStatusEnum = keyof typeof AccountStatusEnum;

/** The documents about funds: the general terms, and the rules of the funds that the bank's own group manages. */
export const PdfTypeEnum = named('FCI_TYC', 'FCI_TYC_CORVEL');
export type PdfTypeEnum = keyof typeof PdfTypeEnum;

export const EUnitTimeHistoricalGeneral = named('DAY', 'MONTH');
export type EUnitTimeHistoricalGeneral = keyof typeof EUnitTimeHistoricalGeneral;
