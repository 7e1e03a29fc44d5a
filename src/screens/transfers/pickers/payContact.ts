import type { TransferContact } from '@/services/ContactsService.types';
import { capitalizeWords } from '@/utils/texts';

import { isOwnContact } from '../ownAccounts/ownContact';
import type { TransferNavigation } from '../TransferStackParams';
import { draftTo } from './draftTo';

type Payment = {
  contact: TransferContact;
  scheduledTransfer: boolean;
  navigation: TransferNavigation;
};

/** Opens the page for the amount or, if the contact has several accounts, the choice among them. */
export function payContact({ contact, scheduledTransfer, navigation }: Payment): void {
  const [account, ...others] = contact.subAccounts;
  if (!account) navigation.navigate('ContactDetailsScreen', { contact });
  else if (others.length > 0)
    navigation.navigate('SelectAccountTransferScreen', {
      contact,
      scheduledTransfer,
      ...(!isOwnContact(contact) && { title: capitalizeWords(contact.fullName).trim() }),
    });
  else navigation.navigate('TransferScreen', draftTo(account, scheduledTransfer));
}
