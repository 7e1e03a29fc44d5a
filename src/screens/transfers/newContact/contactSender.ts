import { ContactsService } from '@/services/ContactsService';
import type { ContactCreation, TransferContact } from '@/services/ContactsService.types';
import { changeSender } from '@/services/changeSender';

/** Saves a new contact and gives it, as the bank's answer has it or, when that got lost, its list. */
export function contactSender() {
  let saved: TransferContact;
  const save = changeSender<ContactCreation>({
    async send(contact) {
      saved = await ContactsService.create(contact);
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
