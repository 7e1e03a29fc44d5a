import { ContactsService } from '@/services/ContactsService';
import type { TransferContact } from '@/services/ContactsService.types';
import { untilNews } from '@/services/untilNews';
import { useAnswer } from '@/utils/useAnswer';

const ownContacts = untilNews(ContactsService.get);
const none: readonly TransferContact[] = [];

/**
 * The customer's contacts. Those that the screen was given stand for them until the bank has told. Nobody asks for them
 * while transfers aren't open.
 */
export function useContacts(given = none, isOpen = true) {
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    about: isOpen ? 'contacts' : 'nothing',
    ask: async () => (isOpen ? ownContacts() : none),
  });
  const contacts = answer ?? (hasFailed ? none : given);
  return {
    contacts,
    /** There is nothing to be seen yet. */
    loading: loading && contacts.length === 0,
    /** Those from before an order are still here. */
    isRenewing: loading && answer !== undefined,
    /** Only when there are none to show because the bank didn't answer. */
    retry: answer || loading ? undefined : askAgain,
  };
}
