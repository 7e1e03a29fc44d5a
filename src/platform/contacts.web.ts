import type { PhoneContact } from './contacts';

// Browsers give pages no access to an address book.
export const hasPermission = async (): Promise<boolean> => false;
export const requestPermission = (_reason?: object): Promise<boolean> =>
  Promise.reject(new Error('Browsers have no address book'));
export const getContacts = async (): Promise<PhoneContact[]> => [];
