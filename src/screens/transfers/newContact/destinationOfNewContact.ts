import type { ContactInfo, TransferContact } from '@/services/ContactsService.types';
import type { TransferDestination } from '@/services/TransferService.types';
import { isCBU } from '@/utils/isCBU';

type Saved = {
  /** The account's data, which the bank sent before the contact was saved. */
  beneficiary: ContactInfo;
  contact: TransferContact;
  /** The CBU, CVU or alias that the customer typed. */
  text: string;
};

/** Turns a contact just saved into the destination of a transfer. */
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
    contactName: contact.fullName || beneficiary.ownerName,
    currency,
    documentType: contact.documentType,
    logoName: saved?.logoName ?? '',
    module,
    token: contact.token,
  };
}
