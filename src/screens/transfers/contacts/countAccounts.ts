import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';

/** Returns how many accounts a contact has: "1 cuenta", "3 cuentas". */
export function countAccounts({ subAccounts: { length } }: TransferContact): string {
  return `${length} ${getText(length === 1 ? 'transfers.account' : 'transfers.accounts')}`;
}
