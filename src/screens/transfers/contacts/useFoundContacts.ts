import { useState } from 'react';

import type { TransferContact } from '@/services/ContactsService.types';

type Contacts = readonly TransferContact[];

/** All contacts until a search leaves fewer. When the list is loaded again, it is whole once more. */
export function useFoundContacts(contacts: Contacts) {
  const [search, setSearch] = useState({ contacts, found: contacts });
  const found = search.contacts === contacts ? search.found : contacts;
  return {
    found,
    /** What isn't sought makes room for what is: half the screen is covered by the keyboard. */
    isSearching: found !== contacts,
    filterContacts: (found: Contacts) => setSearch({ contacts, found }),
  };
}
