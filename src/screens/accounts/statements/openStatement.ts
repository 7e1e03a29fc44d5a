import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { saveDocument } from '@/services/saveDocument';
import { openPdf } from '@/utils/openPdf';

/** "31/01/2024" is 31.01.2024; whatever else no file may be called by is a dash. */
const fileName = (date: string) => `Resumen.${date.replaceAll('/', '.').replace(/[\\:*?"<>|]/g, '-')}.pdf`;

/** Fetches the statement of a date, as the bank writes that date, and shows it. */
export async function openStatement(account: SavingAccount, date: string): Promise<void> {
  const { data } = await SavingAccountService.getStatementsById(account, date);
  const path = await saveDocument(fileName(date), data, account.cbu);
  await openPdf(path);
}
