import type { ContactInfo, TransferContact } from '@/services/ContactsService.types';
import type { TransferDestination } from '@/services/TransferService.types';
import { isCBU } from '@/utils/isCBU';

type Saved = {
  /** What the bank said of the destination before it was saved. */
  beneficiary: ContactInfo;
  contact: TransferContact;
  /** As the customer typed it. */
  text: string;
};

/** The account just saved, ready to be sent money. */
export function destinationOfNewContact({ beneficiary, contact, text }: Saved): TransferDestination {
  const { cbu, currency, module, bankDescription } = beneficiary;
  const [only, ...others] = contact.subAccounts;
  const saved = others.length === 0 ? only : contact.subAccounts.find((account) => account.cbu === cbu);
  return {
    active: true,
    alias: isCBU(text) ? undefined : text.toLowerCase(),
    bank: bankDescription,
    cbu,
    contactDocumentNumber: contact.documentNumber,
    contactName: contact.fullName,
    currency,
    documentType: contact.documentType,
    logoName: saved?.logoName ?? '',
    module,
    token: contact.token,
  };
}
