// Changes of a saved contact, each answering whether the bank took it: deleteAccount, changeDescription.
import { CONTACT_EMAIL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { ContactsService } from '@/services/ContactsService';
import type { ContactSubAccount, TransferContact } from '@/services/ContactsService.types';
import { showGenericError } from '@/store/showGenericError';
import Toast from '@/utils/Toast';

/** A failure shows in the account that is still there. */
export const deleteAccount = (account: ContactSubAccount): Promise<boolean> =>
  ContactsService.deactivateSubAccount(account).then(
    () => true,
    () => false,
  );

export async function changeDescription(contact: TransferContact, descriptionName: string): Promise<boolean> {
  try {
    await ContactsService.updateContact({
      descriptionName,
      token: contact.token,
      tokenSubAccount: contact.subAccounts[0]?.token ?? '',
      email: CONTACT_EMAIL,
    });
    Toast.show(getText('contact.updatedDescription'));
    return true;
  } catch {
    showGenericError();
    return false;
  }
}
