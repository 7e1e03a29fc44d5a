import { named } from './named';

/** For which product the bank asks for documents. */
export const EnumProduct = { DOLLAR_MEP: 'DollarMEP' } as const;
export type EnumProduct = (typeof EnumProduct)[keyof typeof EnumProduct];

/** Where the customer's documents stand. */
export const EnumStatus = named('EMPTY', 'IN_ANALYSIS', 'INVALID_DOCUMENTATION', 'ENABLED', 'REJECTED');
export type EnumStatus = keyof typeof EnumStatus;
