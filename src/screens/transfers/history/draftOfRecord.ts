import type { TransferContact } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferRecord } from '@/services/TransferService.types';
import { accountIn } from '@/store/accountIn';

import { findContactByCBU } from '../findContact';
import type { TransferDraft } from '../TransferStackParams';

/** Turns a past transfer into a new draft. If the account that paid is gone or closed, another one in its currency pays. */
export function draftOfRecord(
  { originSubAccount: origin, destinationSubAccount }: TransferRecord,
  accounts: readonly SavingAccount[],
  contacts: readonly TransferContact[],
) {
  const { contact, bank = '', ...destination } = destinationSubAccount;
  const saved = findContactByCBU(destination.cbu, contacts, destination.currency);
  return {
    originAccount:
      accounts.find(({ cbu, status }) => cbu === origin.cbu && status !== 'DEACTIVE') ??
      accountIn(origin.currency, accounts),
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
