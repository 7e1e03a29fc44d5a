import type { TransferContact } from '@/services/ContactsService.types';

import type { TransferNavigation } from '../TransferStackParams';
import { draftTo } from './draftTo';

type Payment = {
  contact: TransferContact;
  scheduledTransfer: boolean;
  navigation: TransferNavigation;
};

/** Straight to the amount when the contact has one account; else to the choice among them. */
export function payContact({ contact, scheduledTransfer, navigation }: Payment): void {
  const [account, ...others] = contact.subAccounts;
  if (!account) navigation.navigate('ContactDetailsScreen', { contact });
  else if (others.length > 0)
    navigation.navigate('SelectAccountTransferScreen', { contact, scheduledTransfer });
  else navigation.navigate('TransferScreen', draftTo(account, scheduledTransfer));
}
