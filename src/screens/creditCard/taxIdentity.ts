import SessionStore from '@/store/SessionStore';

/** The customer as the addresses know them. */
export function taxIdentity(): { type: string; number: string } {
  const { type, docId } = SessionStore.user.taxInfo;
  return { type: type.toUpperCase(), number: docId };
}
