import { named } from './named';

export const MovementFciTypes = named('RESCUE', 'SUBSCRIPTION');
export type MovementFciTypes = keyof typeof MovementFciTypes;

/** How much a fund may lose, and the investor's profile that goes with it. */
export const FundRiskEnum = named('CAUTELOSO', 'EXPLORADOR', 'AVENTURERO');
export type FundRiskEnum = keyof typeof FundRiskEnum;

/** Only an open fund takes every order. */
export const FundStatusEnum = named('OPEN', 'CLOSED', 'SERVICE_ERROR');
export type FundStatusEnum = keyof typeof FundStatusEnum;

/** Of a holding: settled, or what an order will make of it. */
export const TenureStatusEnum = named('OK', 'IN_PROCESS', 'PENDING', 'FAILED');
export type TenureStatusEnum = keyof typeof TenureStatusEnum;

export const AccountStatusEnum = named('ACTIVE', 'INACTIVE');
export type AccountStatusEnum = keyof typeof AccountStatusEnum;

/** The general terms, and the rules of the funds that the bank's own group manages. */
export const PdfTypeEnum = named('FCI_TYC', 'FCI_TYC_CORVEL');
export type PdfTypeEnum = keyof typeof PdfTypeEnum;

export const EUnitTimeHistoricalGeneral = named('DAY', 'MONTH');
export type EUnitTimeHistoricalGeneral = keyof typeof EUnitTimeHistoricalGeneral;
