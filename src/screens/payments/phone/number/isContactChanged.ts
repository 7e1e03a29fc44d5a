import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { isEqualIgnoreCase } from '@/utils/texts';

/** Whether there is something to save. An empty name, or one that only differs in case, doesn't count. */
export function isContactChanged(saved: PhoneTopUpContact, edited: PhoneTopUpContact): boolean {
  const name = edited.phoneOwnerFullName;
  const isRenamed = Boolean(name) && !isEqualIgnoreCase(name ?? '', saved.phoneOwnerFullName ?? '');
  return edited.phoneNumber !== saved.phoneNumber || edited.provider !== saved.provider || isRenamed;
}
