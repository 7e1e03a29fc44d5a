import { named } from './named';

/** The kinds of status card, which differ in colour and icon. */
export const EnumMessage = named('WARNING', 'ERROR', 'DONE');
export type EnumMessage = keyof typeof EnumMessage;
