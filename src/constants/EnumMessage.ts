import { named } from './named';

/** The tone of a status card. */
export const EnumMessage = named('WARNING', 'ERROR', 'DONE');
export type EnumMessage = keyof typeof EnumMessage;
