import type { PhoneContact } from './contacts';

// A browser has no address book that a page may read.
export const hasPermission = async (): Promise<boolean> => false;
export const requestPermission = async (_reason?: object): Promise<boolean> => false;
export const getContacts = async (): Promise<PhoneContact[]> => [];
