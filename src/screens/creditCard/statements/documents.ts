import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardStatement, PayConstancyRequest } from '@/services/CreditCardsService.types';
import { saveDocument } from '@/services/saveDocument';
import Formatter from '@/utils/Formatter';
import { openPdf } from '@/utils/openPdf';

export async function openStatement(token: string, { finishDate }: CardStatement): Promise<void> {
  const { base64 } = await CreditCardsService.getStatements(token, finishDate);
  const name = `Resumen_${Formatter.date(finishDate, 'DD-MM-YYYY')}.pdf`;
  await openPdf(await saveDocument(name, base64));
}

export async function openPayConstancy(payment: PayConstancyRequest): Promise<void> {
  const { template } = await CreditCardsService.getPayConstancy(payment);
  await openPdf(await saveDocument(`Constancia_De_Pago_${payment.cobNumber}.pdf`, template));
}
