import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { saveDocument } from '@/services/saveDocument';
import { openPdf } from '@/utils/openPdf';

/** Returns a file name for a statement: slashes in the date become dots, other forbidden characters dashes. */
const fileName = (date: string) => `Resumen.${date.replaceAll('/', '.').replace(/[\\:*?"<>|]/g, '-')}.pdf`;

/** Downloads and opens the statement of a date, which is written as the bank sent it. */
export async function openStatement(account: SavingAccount, date: string): Promise<void> {
  const { data } = await SavingAccountService.getStatementsById(account, date);
  const path = await saveDocument(fileName(date), data, account.cbu);
  await openPdf(path);
}
