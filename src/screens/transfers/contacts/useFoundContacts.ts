import { useState } from 'react';

import type { TransferContact } from '@/services/ContactsService.types';

type Contacts = readonly TransferContact[];

/** Returns the contacts that a search has found, or all without a search. Reloading the contacts ends the search. */
export function useFoundContacts(contacts: Contacts) {
  const [search, setSearch] = useState({ contacts, found: contacts });
  if (search.contacts !== contacts) setSearch({ contacts, found: contacts });
  const { found } = search;
  const isSearching = found !== contacts;
  return {
    found,
    /** Whether a search is active. Pages then hide everything else, because the keyboard covers half the screen. */
    isSearching,
    /** Whether the search has only found people whom the page shows above its list, so that none are left for the list. */
    isFoundAbove: (listed: Contacts) => isSearching && found.length > 0 && listed.length === 0,
    filterContacts: (found: Contacts) => setSearch({ contacts, found }),
  };
}
