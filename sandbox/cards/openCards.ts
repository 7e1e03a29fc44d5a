import { createHash } from 'node:crypto';

import type { BankCreditCard } from '../../src/services/CreditCardsService.types.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, addMonths } from '../frame/calendar.ts';
import {
  type Card,
  closingFrom,
  closings,
  dueDateOf,
  type Payment,
  type Purchase,
  statementOf,
} from './Card.ts';
import { creditCardNumber } from './cardNumbers.ts';
import { type CardStory, stories } from './stories.ts';

/** In cents. */
const LIMITS: Record<BankCreditCard['segment'], number> = {
  STANDARD: 60_000_000,
  GOLD: 180_000_000,
  PLATINUM: 350_000_000,
  BLACK: 600_000_000,
};

/** What a month with the card looks like: the day after the closing, the shop, cents of each currency. */
const MONTH: [day: number, establishment: string, ars: number, usd?: number][] = [
  [1, 'Panadería Las Violetas', 985_000],
  [2, 'Supermercado El Molino', 8_745_000],
  [4, 'Música en línea', 0, 1_099],
  [6, 'Estación de servicio Ruta 3', 4_200_000],
  [9, 'Restaurante Los Tilos', 3_890_050],
  [12, 'Indumentaria Alma 03/06', 2_650_000],
  [14, 'Farmacia Central', 1_245_075],
  [17, 'Series y películas', 0, 1_549],
  [20, 'Aerolínea del Sur 02/12', 7_310_000],
  [23, 'Supermercado El Molino', 6_120_300],
  [26, 'Librería del Parque', 1_899_900],
];
const MONTHS = 13;

const tokenOf = ({ username }: Customer, place: number) =>
  createHash('sha256').update(`card ${username} ${place}`).digest('hex').slice(0, 24);

/** The cards as they are on the first day, each with its statements relative to it. */
export const openCards = (customer: Customer, today: string): Card[] =>
  (stories[customer.username] ?? []).map((story, index) => {
    const { segment, status, closedDaysAgo = 6, debitSize, requestedDaysAgo } = story;
    const card: Card = {
      token: tokenOf(customer, index + 1),
      number: creditCardNumber(customer, index + 1),
      expirationDate: `${today.slice(5, 7)}/${Number(today.slice(2, 4)) + 4}`,
      segment,
      status,
      limit: LIMITS[segment],
      inDebt: false,
      closingDay: addDays(today, -closedDaysAgo),
      purchases: [],
      payments: [],
      howPaid: debitSize ? { paymentType: 'AUTOMATIC_DEBIT', debitSize } : { paymentType: 'MANUAL' },
      isClosed: story.isClosed ?? false,
      isMissed: story.isMissed ?? false,
    };
    if (requestedDaysAgo) card.requestedOn = addDays(today, -requestedDaysAgo);
    if (status !== 'APPROVED' && status !== 'INACTIVE') return card;
    card.requestedOn = addDays(today, -400);
    card.purchases = purchasesOf(card, story, today);
    for (const payment of paymentsOf(card, story, today)) card.payments.unshift(payment);
    return card;
  });

function purchasesOf(card: Card, { buys, status }: CardStory, today: string): Purchase[] {
  if (buys === 'nothing') return [];
  const starts = Array.from({ length: MONTHS + 1 }, (_, index) => addMonths(card.closingDay, -index));
  const purchases = starts.flatMap((start, monthsAgo) =>
    MONTH.map(([day, establishment, ars, usd = 0], index): Purchase => {
      const isInDollars = usd > 0;
      // Pesos were worth more then, and no month is like the other.
      const worth = 1.025 ** -monthsAgo * (0.8 + 0.05 * ((index * 3 + monthsAgo * 5) % 9));
      return {
        date: addDays(start, day),
        ticket: String(400_000 + monthsAgo * 100 + index),
        establishment,
        currency: isInDollars ? 'USD' : 'ARS',
        amount: isInDollars ? usd : Math.round(ars * worth),
      };
    }),
  );
  // A cancelled card buys nothing more.
  const last = status === 'INACTIVE' ? card.closingDay : today;
  return purchases
    .filter(({ date, currency }) => date <= last && (currency === 'ARS' || buys !== 'pesos'))
    .sort((one, other) => other.date.localeCompare(one.date));
}

/** Every statement but the last one was paid whole, the oldest first. */
function* paymentsOf(card: Card, { paid = 0 }: CardStory, today: string): Generator<Payment> {
  let number = 820_000;
  for (const closing of closings(card, today, MONTHS).reverse()) {
    const isLast = closingFrom(card, closing, 1) > today;
    const { total } = statementOf(card, closing);
    const date = isLast ? addDays(closing, 1) : addDays(dueDateOf(closing), -2);
    for (const currency of ['ARS', 'USD'] as const) {
      const amount = isLast ? Math.round((total[currency] * paid) / 100) * 100 : total[currency];
      number += 1;
      if (amount > 0) yield { cobNumber: String(number), date, currency, amount };
    }
  }
}
