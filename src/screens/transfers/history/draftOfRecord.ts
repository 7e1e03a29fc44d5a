import type { TransferContact } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferRecord } from '@/services/TransferService.types';
import { accountIn } from '@/store/accountIn';

import { findContactByCBU } from '../findContact';
import type { TransferDraft } from '../TransferStackParams';

/** A past transfer, ready to be made once more: from the same account or, when that is gone, one of its currency. */
export function draftOfRecord(
  { originSubAccount: origin, destinationSubAccount }: TransferRecord,
  accounts: readonly SavingAccount[],
  contacts: readonly TransferContact[],
) {
  const { contact, bank = '', ...destination } = destinationSubAccount;
  const saved = findContactByCBU(destination.cbu, contacts, destination.currency);
  return {
    originAccount: accounts.find(({ cbu }) => cbu === origin.cbu) ?? accountIn(origin.currency, accounts),
    destination: {
      ...destination,
      bank,
      contactDocumentNumber: contact.documentNumber,
      contactName: contact.fullName,
      documentType: contact.documentType,
    },
    contactNotVisible: !saved,
  } satisfies TransferDraft;
}
