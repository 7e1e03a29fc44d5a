import { named } from './named';

/** For which product the bank asks for documents. */
export const EnumProduct = { DOLLAR_MEP: 'DollarMEP' } as const;
export type EnumProduct = (typeof EnumProduct)[keyof typeof EnumProduct];

/** Where the customer's documents stand. */
export const EnumStatus = named('EMPTY', 'IN_ANALYSIS', 'INVALID_DOCUMENTATION', 'ENABLED', 'REJECTED');
export type EnumStatus = keyof typeof EnumStatus;

/** What the bank says while documents are missing. */
export const NEEDS_DOCUMENTS = 'REQUIERE_INFORMACION';

/** How a question of the bank's form is answered: by a choice, or by files. */
export const EnumQuestion = { dropDown: 'DROP_DOWN', attach: 'ATTACH' } as const;
export type EnumQuestion = (typeof EnumQuestion)[keyof typeof EnumQuestion];

export const EnumFile = { pdf: 'application/pdf' } as const;

/** The largest file that the bank takes, in bytes. */
export const MAX_ATTACH_SIZE = 5_242_880;
