import { useEffect, useRef } from 'react';

import { ContactsService } from '@/services/ContactsService';
import type { TransferContact } from '@/services/ContactsService.types';
import { untilNews } from '@/services/untilNews';
import { inTime } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

let latest: TransferContact[] = [];

/** Returns the same array until the contacts change, since another one ends a search. */
const ownContacts = untilNews(async () => {
  const contacts = await briefly(ContactsService.get, 60_000); // a retry joins this call, so it has to end
  if (JSON.stringify(contacts) !== JSON.stringify(latest)) latest = contacts;
  return latest;
});
const none: readonly TransferContact[] = [];

/**
 * Returns the customer's contacts, or `given` until they have loaded. Nothing loads while `isOpen` is false: the bank
 * has transfers switched off, or hasn't answered yet.
 */
export function useContacts(given = none, isOpen = true) {
  const isShown = useRef(given.length > 0);
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    about: isOpen,
    async ask() {
      if (!isOpen) return none;
      return isShown.current ? ownContacts() : inTime(ownContacts()); // a failure would take away those on show
    },
  });
  const contacts = answer ?? (hasFailed ? none : given);
  useEffect(() => {
    isShown.current = contacts.length > 0;
  }, [contacts]);
  return {
    contacts,
    /** Whether the contacts load and there are none to show yet. */
    loading: loading && contacts.length === 0,
    /** Whether the contacts reload while the old ones still show. */
    isRenewing: loading && answer !== undefined,
    /** Loads the contacts again. Only present when they could not be loaded. */
    retry: answer || loading ? undefined : askAgain,
  };
}
