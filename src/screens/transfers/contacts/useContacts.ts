import { ContactsService } from '@/services/ContactsService';
import type { TransferContact } from '@/services/ContactsService.types';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

/** The contacts that the screen was given. Without any, the bank is asked: they may not have been there yet. */
export function useContacts(given: readonly TransferContact[]) {
  const isGiven = given.length > 0;
  const { answer, loading, askAgain } = useAnswer({
    about: 'contacts',
    ask: async () => (isGiven ? given : await ContactsService.get()),
    onFailure: noop, // the list offers to ask again
  });
  return {
    contacts: isGiven ? given : (answer ?? given),
    loading: !isGiven && loading,
    retry: isGiven || loading || answer ? undefined : askAgain,
  };
}
