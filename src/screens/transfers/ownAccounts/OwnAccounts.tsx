import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';

import { ContactsHeading } from '../contacts/ContactsHeading';
import { AddOwnAccountCard } from './AddOwnAccountCard';
import { OwnAccountsCard } from './OwnAccountsCard';
import { isOwnContact } from './ownContact';

type Props = {
  contacts: readonly TransferContact[];
  onOpen: (ownContact: TransferContact) => void;
  onAdd: () => void;
};

/** The customer's accounts at other banks, or a card to save the first. */
export function OwnAccounts({ contacts, onOpen, onAdd }: Props) {
  const own = contacts.find(isOwnContact);
  return (
    <>
      <ContactsHeading text={getText('transfers.ownAccounts')} />
      {own?.subAccounts.length ? (
        <OwnAccountsCard ownUserAccounts={own} onPress={() => onOpen(own)} />
      ) : (
        <AddOwnAccountCard onPress={onAdd} />
      )}
    </>
  );
}
