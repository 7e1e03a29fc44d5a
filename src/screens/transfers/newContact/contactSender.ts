import { ContactsService } from '@/services/ContactsService';
import type { ContactCreation, TransferContact } from '@/services/ContactsService.types';
import { changeSender } from '@/services/changeSender';
import { ServiceError } from '@/services/http/ServiceError';

/** Returns a function that saves a new contact and returns it. If the answer gets lost, it looks in the bank's list. */
export function contactSender() {
  let saved: TransferContact;
  const save = changeSender<ContactCreation>({
    async send(contact) {
      saved = await ContactsService.create(contact);
      if (!saved.token) throw new ServiceError(undefined); // doesn't prove that the bank has the contact
    },
    async isDone({ beneficiary }) {
      const contacts = await ContactsService.get();
      const found = contacts.find(({ subAccounts }) =>
        subAccounts.some(({ cbu }) => cbu === beneficiary.cbu),
      );
      if (found) saved = found;
      return found !== undefined;
    },
  });
  return async (contact: ContactCreation): Promise<TransferContact> => {
    await save(contact);
    return saved;
  };
}
