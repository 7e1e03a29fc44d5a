import type { Customer } from '../frame/Customer.ts';
import { writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { written } from '../frame/money.ts';
import { type Card, dueDateOf, maskOf, statementOf } from './Card.ts';

/** The month's statement, with every purchase, as a PDF. */
export function statementDocument(card: Card, closing: string, { firstName, lastName }: Customer) {
  const { purchases, total, minimum } = statementOf(card, closing);
  return documentOf({
    title: `Resumen de tarjeta de crédito al ${writtenDate(closing)}`,
    rows: [
      ['Titular', `${firstName} ${lastName}`],
      ['Tarjeta', maskOf(card)],
      ['Total', `${written(total.ARS)} y ${written(total.USD, 'USD')}`],
      ['Pago mínimo', written(minimum)],
      ['Vencimiento', writtenDate(dueDateOf(closing))],
      ...purchases.map(({ date, establishment, amount, currency }): [string, string] => [
        `${writtenDate(date)} · ${establishment}`,
        written(amount, currency),
      ]),
    ],
  });
}
