import type { Customer } from '../frame/Customer.ts';
import { writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { written } from '../frame/money.ts';
import { type Card, closingFrom, dueDateOf, maskOf, paidAfter, statementOf } from './Card.ts';

const both = ({ ARS, USD }: { ARS: number; USD: number }) => `${written(ARS)} y ${written(USD, 'USD')}`;

/** Creates a month's statement as a PDF, with everything that adds up to its total. */
export function statementDocument(card: Card, closing: string, { firstName, lastName }: Customer) {
  const { purchases, balance, minimum } = statementOf(card, closing);
  const before = closingFrom(card, closing, -1);
  return documentOf({
    title: `Resumen de tarjeta de crédito al ${writtenDate(closing)}`,
    rows: [
      ['Titular', `${firstName} ${lastName}`],
      ['Tarjeta', maskOf(card)],
      ['Total', both(balance)],
      ['Pago mínimo', written(minimum)],
      ['Vencimiento', writtenDate(dueDateOf(closing))],
      ['Saldo del resumen anterior', both(statementOf(card, before).balance)],
      ...paidAfter(card, before).map(({ date, amount, currency, covers }): [string, string] => [
        `${writtenDate(date)} · Pago`,
        covers?.USD ? both({ ARS: -covers.ARS, USD: -covers.USD }) : written(-amount, currency),
      ]),
      ...purchases.map(({ date, establishment, amount, currency }): [string, string] => [
        `${writtenDate(date)} · ${establishment}`,
        written(amount, currency),
      ]),
    ],
  });
}
