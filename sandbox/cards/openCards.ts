import { createHash } from 'node:crypto';

import type { BankCreditCard } from '../../src/services/CreditCardsService.types.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, addMonths, momentOf } from '../frame/calendar.ts';
import { toCents } from '../frame/money.ts';
import {
  type Card,
  closingFrom,
  closings,
  DOLLAR,
  dueDateOf,
  entryOf,
  type Payment,
  type Purchase,
  statementOf,
} from './Card.ts';
import { creditCardNumber } from './cardNumbers.ts';
import { type CardStory, stories } from './stories.ts';

/** Credit limits, in cents of pesos. */
const LIMITS: Record<BankCreditCard['segment'], number> = {
  STANDARD: 60_000_000,
  GOLD: 180_000_000,
  PLATINUM: 350_000_000,
  BLACK: 600_000_000,
};

/** The purchases of a typical month: days after the closing, shop, and cents of pesos or dollars. */
const MONTH: [day: number, establishment: string, ars: number, usd?: number][] = [
  [1, 'Panadería Las Violetas', 985_000],
  [2, 'Supermercado El Molino', 8_745_000],
  [4, 'Música en línea', 0, 1_099],
  [6, 'Estación de servicio Ruta 3', 4_200_000],
  [9, 'Restaurante Los Tilos', 3_890_050],
  [12, 'Indumentaria Alma', 2_650_000],
  [14, 'Farmacia Central', 1_245_075],
  [17, 'Series y películas', 0, 1_549],
  [20, 'Aerolínea del Sur', 7_310_000],
  [23, 'Supermercado El Molino', 6_120_300],
  [26, 'Librería del Parque', 1_899_900],
];
const MONTHS = 13;

type Owner = Pick<Customer, 'username' | 'documentNumber'>;

const tokenOf = ({ username }: Owner, place: number) =>
  createHash('sha256').update(`card ${username} ${place}`).digest('hex').slice(0, 24);

/** Creates a customer's initial credit cards. All their dates are relative to today. */
export const openCards = (customer: Owner, today: string): Card[] =>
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

/** Returns the purchases from one closing day until the next. */
function monthOf({ closingDay }: Card, monthsAgo: number): Purchase[] {
  const start = addMonths(closingDay, -monthsAgo);
  return MONTH.map(([day, establishment, ars, usd = 0], index) => {
    const isInDollars = usd > 0;
    // Inflation of 2.5 % a month, and some variation between the months.
    const worth = 1.025 ** -monthsAgo * (0.8 + 0.05 * ((index * 3 + Math.abs(monthsAgo) * 5) % 9));
    return {
      date: addDays(start, day),
      ticket: String(400_000 + monthsAgo * 100 + index),
      establishment,
      currency: isInDollars ? 'USD' : 'ARS',
      amount: isInDollars ? usd : Math.round(ars * worth),
    };
  });
}

/** Plans a card's future purchases in the given currencies, as far as its limit allows. */
export function keepBuying({ clock }: Bank, card: Card, currencies: ReadonlySet<string>) {
  const start = clock.today(); // in a job that runs late, `today` would return its planned day
  const buy = (monthsAgo: number) => {
    for (const purchase of monthOf(card, monthsAgo)) {
      if (purchase.date <= start || !currencies.has(purchase.currency)) continue;
      clock.at(momentOf(purchase.date, 12), () => {
        const { inDebt, detail } = entryOf(card, purchase.date);
        const price = purchase.amount * (purchase.currency === 'USD' ? DOLLAR : 1);
        if (!inDebt && price <= toCents(detail?.availableAmount?.value ?? 0))
          card.purchases.unshift(purchase);
      });
    }
    clock.at(momentOf(addMonths(card.closingDay, 1 - monthsAgo)), () => buy(monthsAgo - 1));
  };
  buy(0);
}

function purchasesOf(card: Card, { buys, status }: CardStory, today: string): Purchase[] {
  if (buys === 'nothing') return [];
  const purchases = Array.from({ length: MONTHS + 1 }, (_, monthsAgo) => monthOf(card, monthsAgo)).flat();
  // A cancelled card buys nothing more.
  const last = status === 'INACTIVE' ? card.closingDay : today;
  return purchases
    .filter(({ date, currency }) => date <= last && (currency === 'ARS' || buys !== 'pesos'))
    .sort((one, other) => other.date.localeCompare(one.date));
}

/** Returns the past payments, the oldest first, still without `cobNumber`. All statements but the last are paid. */
function* paymentsOf(card: Card, { paid = 0 }: CardStory, today: string): Generator<Payment> {
  for (const closing of closings(card, today, MONTHS).reverse()) {
    const isLast = closingFrom(card, closing, 1) > today;
    const { total } = statementOf(card, closing);
    const date = isLast ? addDays(closing, 1) : addDays(dueDateOf(closing), -2);
    for (const currency of ['ARS', 'USD'] as const) {
      const amount = isLast ? Math.round((total[currency] * paid) / 100) * 100 : total[currency];
      if (amount > 0) yield { cobNumber: '', date, currency, amount };
    }
  }
}
