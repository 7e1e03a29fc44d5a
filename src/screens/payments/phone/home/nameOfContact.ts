import type { PhoneContact } from '@/platform/contacts';

export const nameOfContact = ({ givenName, familyName }: PhoneContact): string =>
  [givenName, familyName].filter(Boolean).join(' ');
