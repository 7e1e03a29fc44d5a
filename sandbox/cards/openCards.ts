import { createHash } from 'node:crypto';

import type { BankCreditCard } from '../../src/services/CreditCardsService.types.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, addMonths } from '../frame/calendar.ts';
import type { Card, Payment, Purchase } from './Card.ts';
import { closings, dueDateOf, statementOf } from './Card.ts';
import { creditCardNumber } from './cardNumbers.ts';

type Segment = BankCreditCard['segment'];
type Seed = [segment: Segment, status: BankCreditCard['status']];

/** The bank lists what it offers beside what the customer has. Nobody else has a credit card. */
const SEEDS: Record<string, Seed[]> = {
  cliente: [['GOLD', 'APPROVED']],
  oferta: [
    ['STANDARD', 'AVAILABLE'],
    ['BLACK', 'AVAILABLE'],
  ],
  mejora: [
    ['STANDARD', 'APPROVED'],
    ['BLACK', 'AVAILABLE'],
  ],
  refinancia: [['STANDARD', 'INACTIVE']],
  dolarbloqueado: [['STANDARD', 'PENDING_ACTIVATION']],
};

/** In cents. */
const LIMITS: Record<Segment, number> = {
  STANDARD: 60_000_000,
  GOLD: 180_000_000,
  PLATINUM: 350_000_000,
  BLACK: 600_000_000,
};

/** What a month with the card looks like: the day after the closing, the shop, cents of each currency. */
const MONTH: [day: number, establishment: string, ars: number, usd?: number][] = [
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

function newCard(customer: Customer, place: number, [segment, status]: Seed, today: string): Card {
  return {
    token: tokenOf(customer, place),
    number: creditCardNumber(customer, place),
    expirationDate: `${today.slice(5, 7)}/${Number(today.slice(2, 4)) + 4}`,
    segment,
    status,
    limit: LIMITS[segment],
    inDebt: status === 'INACTIVE',
    closingDay: addDays(today, -6),
    purchases: [],
    payments: [],
    howPaid: { paymentType: 'MANUAL' },
  };
}

/** The cards as they are on the first day: the last statement closed some days ago and waits to be paid. */
export const openCards = (customer: Customer, today: string): Card[] =>
  (SEEDS[customer.username] ?? []).map((seed, index) => {
    const card = newCard(customer, index + 1, seed, today);
    if (seed[1] !== 'APPROVED' && seed[1] !== 'INACTIVE') return card;
    card.purchases = purchasesOf(card, today);
    card.payments = paymentsOf(card, today);
    if (customer.username === 'mejora') card.howPaid = { paymentType: 'AUTOMATIC_DEBIT', debitSize: 'FULL' };
    return card;
  });

function purchasesOf(card: Card, today: string): Purchase[] {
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
  return purchases
    .filter(({ date }) => date <= today)
    .sort((one, other) => other.date.localeCompare(one.date));
}

/** Every statement but the last one was paid whole. */
const paymentsOf = (card: Card, today: string): Payment[] =>
  closings(card, today, MONTHS)
    .slice(1)
    .flatMap((closing, index) => {
      const { total } = statementOf(card, closing);
      const date = addDays(dueDateOf(closing), -2);
      return (['ARS', 'USD'] as const).map((currency, place) => ({
        cobNumber: String(820_000 + index * 2 + place),
        date,
        currency,
        amount: total[currency],
      }));
    })
    .filter(({ amount }) => amount > 0);
