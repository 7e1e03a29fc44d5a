import type { ExtractionContact } from '@/services/CashExtractionService.types';
import SessionStore from '@/store/SessionStore';

/** Returns the customer as the contact who withdraws the cash. */
export function customerAsContact(): ExtractionContact {
  const { firstName, lastName, dni, dniType, email } = SessionStore.user;
  return { name: firstName, lastName, documentNumber: dni, documentType: dniType, email, active: false };
}
