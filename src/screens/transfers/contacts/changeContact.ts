// Changes of a saved contact: deleteAccount, changeDescription.
import { CONTACT_EMAIL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { ContactsService } from '@/services/ContactsService';
import type { ContactSubAccount, TransferContact } from '@/services/ContactsService.types';
import { staying } from '@/store/ordersOnTheWay';
import { showGenericError } from '@/store/showGenericError';
import Toast from '@/utils/Toast';

/** Deletes the account and returns whether that worked. A failure shows no error: the account stays in the list. */
export const deleteAccount = (account: ContactSubAccount): Promise<boolean> =>
  staying(ContactsService.deactivateSubAccount(account)).then(
    () => true,
    () => false,
  );

export const changeDescription = ({ token, subAccounts }: TransferContact, onAccepted: () => void) =>
  changeOnce({
    send: (descriptionName: string) =>
      ContactsService.updateContact({
        descriptionName,
        token,
        tokenSubAccount: subAccounts[0]?.token ?? '',
        email: CONTACT_EMAIL,
      }),
    isDone: async (wanted) =>
      (await ContactsService.get()).some(
        (saved) => saved.token === token && (saved.descriptionName ?? '') === wanted,
      ),
    onRefused: showGenericError,
    onAccepted() {
      Toast.show(getText('contact.updatedDescription'));
      onAccepted();
    },
    place: getText('transfers.contacts'),
  });
