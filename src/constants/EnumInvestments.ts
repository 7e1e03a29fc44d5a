import { named } from './named';

/** The bank's error codes for an investment account that is missing or not opened yet. */
export const MEP_ERROR_CODES = {
  DOLLAR_MEP_ACCOUNT_NOT_EXIST: 'DOLLAR_MEP_ACCOUNT_NOT_EXIST',
  HIGYRUS_ACCOUNT_NOT_FOUND: 'DOLLAR_MEP_HIGYRUS_ACCOUNT_NOT_FOUND',
  MEP_SUBACCOUNT_CREATION_FAILED: 'DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED',
  ERROR_SERVICE: 'ERROR_500',
  DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED: 'DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED',
  DOLLAR_MEP_ACCOUNT_CREATION_FAILED: 'DOLLAR_MEP_ACCOUNT_CREATION_FAILED',
} as const;

/** The states of bought dollars until they are in the account. */
export const TENURES_STATUS = named('SELL_AVAILABLE', 'PARKING', 'PENDING', 'LIQUIDATION');
export type TENURES_STATUS = keyof typeof TENURES_STATUS;

export const EnumFlow = named('DEBIT', 'CREDIT', 'SYNTHETIC');
export type EnumFlow = keyof typeof EnumFlow;

/** The bonds that are traded to buy or sell dollars. */
export const EnumInstrument = named('AY24', 'AY24D', 'AL30', 'AL30D');
export type EnumInstrument = keyof typeof EnumInstrument;

/** The settlement terms of a purchase: at once, or after a day. */
export const MepTermType = named('SPOT', 'TWENTY_FOUR_HOURS');
export type MepTermType = keyof typeof MepTermType;

export const EnumDocumentType = named('CUIT', 'CUIL', 'TRADE', 'DNI', 'OTHER');
export const EnumSource = named('LUMONET_APP', 'HOMEBANKING');
export const EnumStatus = named(
  'CREATED',
  'COMPLETED',
  'PENDING_APPROVAL',
  'PENDING',
  'CANCELLED',
  'FAILED',
  'IN_PROCESS',
);
export const EnumTaxType = named('TAX_27541', 'TAX_RG_4815');
export const EnumOperationType = named(
  'TRANSFER',
  'EXCHANGE',
  'EXTRACTION',
  'FIXED_TERM',
  'SERVICE_PAYMENT',
  'DOLLAR_MEP',
);
export const EnumSynthetic = named('DOLAR_MEP_PURCHASE', 'DOLAR_MEP_SALE');

/** The bank's reasons for refusing an operation. */
export const EnumFailedReason = named(
  'TECHNICAL_ERROR',
  'REFERENCE_NOT_EXIST',
  'NO_DEBIT_CARD_AVAILABLE',
  'NO_LIMIT_AVAILABLE',
  'CBU_NOT_AVAILABLE',
  'DESTINATION_RESTRICTED_OPERATION',
  'CURRENCIES_NOT_MATCH',
  'INVALID_AMOUNT',
  'INVALID_TERM',
  'INVALID_MODALITY',
  'INVALID_CURRENCY',
  'INVALID_DATE',
  'INVALID_INSTRUCTION',
  'OVERDRAFT_NOT_ALLOWED',
  'INSUFFICIENT_FUNDS',
  'EXCHANGE_RESTRICTED_AMOUNT',
  'USER_DISABLED_FOR_EXCHANGE_OPS',
  'EXCHANGE_EXCEED_DAILY_COUNT',
  'PERSON_NOT_EXISTS',
  'ALIAS_CBU_INVALID',
  'CBU_NOT_FOUND',
  'CVU_NOT_AVAILABLE',
  'CONTACT_SUB_ACCOUNT_ALREADY_EXISTS',
  'EXTRACTION_CONTACT_ALREADY_EXISTS',
  'ERROR_NOT_SPECIFIED',
  'ACCOUNT_NOT_EXISTS',
  'EXTRACTION_INVALID_ACCOUNT',
  'EXTRACTION_EXCEED_AMOUNT',
  'EXTRACTION_EXCEED_COUNT',
  'EXTRACTION_INVALID_AMOUNT',
  'EXTRACTION_EXCEED_LIMIT',
  'EXTRACTION_DECRYPT_PIN',
  'PRODUCT_NOT_FOUND',
  'SUBE_CARD_INVALID_NUMBER',
  'SUBE_CARD_ALREADY_EXIST',
  'SUBE_CARD_NOT_EXIST',
  'OTHERS',
  'ACCOUNT_OPENING_IS_NOT_ENABLED',
  'MARKET_UNAVAILABLE',
  'TENURE_IS_EMPTY',
  'UNEXPECTED_TITLES_AMOUNT',
  'TENURE_IS_IN_PARKING',
  'TENURE_PARKING_IS_AVAILABLE',
  'UNEXPECTED_RATE_VARIATION',
);
