import { named } from './named';

/** The products for which the bank may ask for documents. */
export const EnumProduct = { DOLLAR_MEP: 'DollarMEP' } as const;
export type EnumProduct = (typeof EnumProduct)[keyof typeof EnumProduct];

/** The states of the documents that the customer has sent. */
export const EnumStatus = named('EMPTY', 'IN_ANALYSIS', 'INVALID_DOCUMENTATION', 'ENABLED', 'REJECTED');
export type EnumStatus = keyof typeof EnumStatus;

/** The bank's code for missing documents. */
export const NEEDS_DOCUMENTS = 'REQUIERE_INFORMACION';

/** The kinds of questions in the bank's forms: a choice, or an upload. */
export const EnumQuestion = { dropDown: 'DROP_DOWN', attach: 'ATTACH' } as const;
export type EnumQuestion = (typeof EnumQuestion)[keyof typeof EnumQuestion];

export const EnumFile = { pdf: 'application/pdf' } as const;

/** The largest file that the bank takes, in bytes. */
export const MAX_ATTACH_SIZE = 5_242_880;
