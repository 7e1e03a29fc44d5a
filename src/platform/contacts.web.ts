import type { PhoneContact } from './contacts';

// Browsers give pages no access to an address book.
export const hasPermission = async (): Promise<boolean> => false;
export const requestPermission = async (_reason?: object): Promise<boolean> => false;
export const getContacts = async (): Promise<PhoneContact[]> => [];
