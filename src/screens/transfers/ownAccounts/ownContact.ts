// The customer's accounts at other banks are saved as a contact, too: isOwnContact, withoutOwnContact.
import type { TransferContact } from '@/services/ContactsService.types';
import SessionStore from '@/store/SessionStore';

export const isOwnContact = ({ documentNumber }: TransferContact): boolean =>
  documentNumber === SessionStore.user.taxInfo.docId;

export const withoutOwnContact = (contacts: readonly TransferContact[]): TransferContact[] =>
  contacts.filter((contact) => !isOwnContact(contact));
