import { addDays, dayOf, momentOf, nextBusinessDay } from '../frame/calendar.ts';
import { priceOn } from '../frame/dollarPrice.ts';
import type { Event } from '../frame/Event.ts';
import { toCents } from '../frame/money.ts';
import { table } from '../frame/table.ts';
import type { Tenure } from './Investor.ts';

const MINUTE = 60_000;

/** Creates a purchase of dollars that was made some days ago. */
const bought = (now: Date, daysAgo: number, dollars: number, change: Partial<Tenure> = {}): Tenure => {
  const createDate = addDays(dayOf(now), -daysAgo);
  const creditAvailableDate = nextBusinessDay(createDate);
  return {
    createDate,
    creditAvailableDate,
    creditAmount: dollars,
    creditAmount24: Math.round(dollars * 100.2) / 100,
    quantityDays: 1,
    quantityTitles: Math.round(dollars * 1.5),
    flow: 'DEBIT',
    readyAt: momentOf(creditAvailableDate, 10),
    ...change,
  };
};

/** Returns purchases in every status, so that people can see them all without waiting. */
function everyState(now: Date): Tenure[] {
  const tomorrow = nextBusinessDay(dayOf(now));
  const today = {
    creditAvailableDate: dayOf(now),
    readyAt: new Date(now.getTime() + 10 * MINUTE),
  };
  return [
    bought(now, 0, 150),
    bought(now, 4, 98.7, { ...today, flow: 'CREDIT' }),
    bought(now, 7, 412.35),
    bought(now, 7, 412.35),
    bought(now, 9, 75, { ...today, isOrdered: true }),
    bought(now, 9, 60.5, {
      creditAvailableDate: tomorrow,
      readyAt: momentOf(tomorrow, 10),
      isOrdered: true,
    }),
  ];
}

const STORIES = table<(now: Date) => Tenure[]>({
  inversora: everyState,
  sincomprobar: (now) => [bought(now, 5, 220)],
});

/** Returns a customer's initial purchases, whose dollars aren't in the account yet. */
export const firstTenures = (username: string, now: Date) => STORIES[username]?.(now) ?? [];

/** The description of a purchase through bonds among an account's movements. */
export const PURCHASE = 'Compra de dólar MEP';

/** Returns the payments in pesos for the purchases of `firstTenures`. */
export const pastPurchases = (username: string, now: Date): Event[] =>
  firstTenures(username, now).map(({ createDate, creditAmount }) => ({
    amount: -toCents(creditAmount * priceOn(createDate)),
    kind: 'investment',
    description: PURCHASE,
    at: new Date(Math.min(momentOf(createDate, 12.5).getTime(), now.getTime())),
  }));
