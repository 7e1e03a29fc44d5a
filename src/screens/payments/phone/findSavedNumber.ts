import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';

/** Loads the saved entry of a phone number; `undefined` when there is none. */
export async function findSavedNumber(phoneNumber: string): Promise<PhoneTopUpContact | undefined> {
  const saved = await TelephonyRefillService.getContacts();
  return saved.find((contact) => contact.phoneNumber === phoneNumber);
}
