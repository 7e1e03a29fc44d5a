// Looks for a destination among the saved contacts: findContactByAlias, findContactByCBU.
import type { ContactSubAccount, TransferContact } from '@/services/ContactsService.types';
import { isEqualIgnoreCase } from '@/utils/texts';

type Contacts = readonly TransferContact[];
type IsNamed = (account: ContactSubAccount) => boolean;

/** Returns the account of the first contact that has it; `undefined` if it isn't active. */
function find(contacts: Contacts, currency: string, isNamed: IsNamed): ContactSubAccount | undefined {
  const isWanted = (account: ContactSubAccount) => account.currency === currency && isNamed(account);
  const contact = contacts.find(({ subAccounts }) => subAccounts.some(isWanted));
  return contact?.subAccounts.find((account) => account.active && isWanted(account));
}

export const findContactByAlias = (alias: string, contacts: Contacts, currency: string) =>
  find(contacts, currency, (account) => isEqualIgnoreCase(account.alias ?? '', alias));

export const findContactByCBU = (cbu: string, contacts: Contacts, currency: string) =>
  find(contacts, currency, (account) => String(account.cbu) === cbu);
