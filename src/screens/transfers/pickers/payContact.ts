import type { TransferContact } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

import type { TransferNavigation } from '../TransferStackParams';
import { draftTo } from './draftTo';

type Payment = {
  contact: TransferContact;
  accounts: readonly SavingAccount[];
  scheduledTransfer: boolean;
  navigation: TransferNavigation;
};

/** Straight to the amount when the contact has one account; else to the choice among them. */
export function payContact({ contact, accounts, scheduledTransfer, navigation }: Payment): void {
  const [account, ...others] = contact.subAccounts;
  if (!account) navigation.navigate('ContactDetailsScreen', { contact });
  else if (others.length > 0)
    navigation.navigate('SelectAccountTransferScreen', { contact, scheduledTransfer });
  else navigation.navigate('TransferScreen', draftTo(account, accounts, scheduledTransfer));
}
