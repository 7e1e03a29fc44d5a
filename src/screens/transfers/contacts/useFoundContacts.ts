import { useState } from 'react';

import type { TransferContact } from '@/services/ContactsService.types';

type Contacts = readonly TransferContact[];

/** Returns the contacts that a search has found, or all without a search. Reloading the contacts ends the search. */
export function useFoundContacts(contacts: Contacts) {
  const [search, setSearch] = useState({ contacts, found: contacts });
  const found = search.contacts === contacts ? search.found : contacts;
  return {
    found,
    /** Whether a search is active. Pages then hide everything else, because the keyboard covers half the screen. */
    isSearching: found !== contacts,
    filterContacts: (found: Contacts) => setSearch({ contacts, found }),
  };
}
