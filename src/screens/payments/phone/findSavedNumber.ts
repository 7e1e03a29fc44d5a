import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';

/** What the bank has saved for a number by now. */
export async function findSavedNumber(phoneNumber: string): Promise<PhoneTopUpContact | undefined> {
  const saved = await TelephonyRefillService.getContacts();
  return saved.find((contact) => contact.phoneNumber === phoneNumber);
}
