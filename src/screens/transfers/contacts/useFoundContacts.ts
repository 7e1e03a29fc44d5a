import { useState } from 'react';

import type { TransferContact } from '@/services/ContactsService.types';

type Contacts = readonly TransferContact[];

/** Returns the contacts that a search has found, or all without a search. Reloading the contacts ends the search. */
export function useFoundContacts(contacts: Contacts) {
  const [search, setSearch] = useState({ contacts, found: contacts });
  if (search.contacts !== contacts) setSearch({ contacts, found: contacts });
  return {
    found: search.found,
    /** Whether a search is active. Pages then hide everything else, because the keyboard covers half the screen. */
    isSearching: search.found !== contacts,
    filterContacts: (found: Contacts) => setSearch({ contacts, found }),
  };
}
