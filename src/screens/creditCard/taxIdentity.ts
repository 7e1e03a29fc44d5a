import SessionStore from '@/store/SessionStore';

/** Returns the customer's tax id, by which the bank looks up their addresses. */
export function taxIdentity(): { type: string; number: string } {
  const { type, docId } = SessionStore.user.taxInfo;
  return { type: type.toUpperCase(), number: docId };
}
