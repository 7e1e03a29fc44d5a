import { ContactsService } from '@/services/ContactsService';
import type { ContactCreation, TransferContact } from '@/services/ContactsService.types';
import { carefulSender } from '@/services/carefulSender';

export const ALREADY_SAVED = 'CONTACT_SUB_ACCOUNT_ALREADY_EXISTS';

/** Saves a new contact and gives it, as the bank's answer has it or, when that got lost, its list. */
export function contactSender() {
  const send = carefulSender<ContactCreation, TransferContact, TransferContact>({
    about: ({ beneficiary }) => ['contact', beneficiary.cbu],
    send: ContactsService.create,
    // The whole record is its own name: it is what the caller wants to know.
    nameIn: (contact) => JSON.stringify(contact),
    nameOf: (contact) => JSON.stringify(contact),
    list: ContactsService.get,
    isSame: ({ subAccounts }, { beneficiary }) => subAccounts.some(({ cbu }) => cbu === beneficiary.cbu),
    refusals: [ALREADY_SAVED],
  });
  return async (contact: ContactCreation): Promise<TransferContact> =>
    JSON.parse((await send(contact)) ?? 'null');
}
