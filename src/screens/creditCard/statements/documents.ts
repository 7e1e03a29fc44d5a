import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardStatement, PayConstancyRequest } from '@/services/CreditCardsService.types';
import { saveDocument } from '@/services/saveDocument';
import Formatter from '@/utils/Formatter';

export async function saveStatement(token: string, { finishDate }: CardStatement): Promise<string> {
  const { base64 } = await CreditCardsService.getStatements(token, finishDate);
  const name = `Resumen_${Formatter.date(finishDate, 'DD-MM-YYYY')}.pdf`;
  return saveDocument(name, base64);
}

export async function savePayConstancy(payment: PayConstancyRequest): Promise<string> {
  const { template } = await CreditCardsService.getPayConstancy(payment);
  return saveDocument(`Constancia_De_Pago_${payment.cobNumber}.pdf`, template);
}
