import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { saveDocument } from '@/services/saveDocument';

/** Returns a file name for a statement: slashes in the date become dots, other forbidden characters dashes. */
const fileName = (date: string) => `Resumen.${date.replaceAll('/', '.').replace(/[\\:*?"<>|]/g, '-')}.pdf`;

/** Saves the statement of a date, which is written as the bank sent it, and returns the path of its file. */
export async function saveStatement(account: SavingAccount, date: string): Promise<string> {
  const { data } = await SavingAccountService.getStatementsById(account, date);
  return saveDocument(fileName(date), data, account.cbu);
}
