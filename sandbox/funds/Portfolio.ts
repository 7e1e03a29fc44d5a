import type { FciOperation } from '../../src/services/FciService.types.ts';
import { addDays } from '../frame/calendar.ts';
import { fundOf, priceOn } from './catalogue.ts';

/** A subscription to a fund, or a sale of its shares. `amount` is in cents. `shares` is negative for a sale. */
export type Order = {
  id: string;
  species: string;
  type: FciOperation['type'];
  created: string;
  /** The savings account that paid or was paid. */
  account: string;
  amount: number;
  shares: number;
  price: number;
  /** The day on which the order was settled; `undefined` before. */
  settled?: string;
};

/** The newest order first. */
export type Portfolio = { orders: Order[] };

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);
const worth = (shares: number, price: number) => Math.round(shares * price * 100);

/** Returns the number of the customer's shares of a fund at the end of a day. */
export function sharesOn({ orders }: Portfolio, species: string, day: string): number {
  return sum(
    orders
      .filter((order) => order.species === species && order.settled && order.settled <= day)
      .map(({ shares }) => shares),
  );
}

export const valueOn = (portfolio: Portfolio, species: string, day: string) =>
  worth(sharesOn(portfolio, species, day), priceOn(fundOf({ species }), day));

/** Returns the shares that the customer can still sell: without those in unsettled sales. */
export function freeShares({ orders }: Portfolio, species: string) {
  const shares = sum(
    orders
      .filter((order) => order.species === species && (order.settled || order.type === 'RESCUE'))
      .map((order) => order.shares),
  );
  return { shares, worthOn: (day: string) => worth(shares, priceOn(fundOf({ species }), day)) };
}

/** Returns a holding's value. Includes unsettled sales, which the app also gets separately, as negative amounts. */
export function holdingOn(portfolio: Portfolio, species: string, today: string) {
  const leaving = portfolio.orders.filter(
    (order) => order.species === species && !order.settled && order.type === 'RESCUE',
  );
  const yesterday = addDays(today, -1);
  const fund = fundOf({ species });
  const value = freeShares(portfolio, species).worthOn(today) + sum(leaving.map(({ amount }) => amount));
  const gain = priceOn(fund, today) - priceOn(fund, yesterday);
  return { value, gainedToday: worth(sharesOn(portfolio, species, yesterday), gain) };
}

/** Returns the customer's gain with a fund since the first subscription. */
export function interestOn(portfolio: Portfolio, species: string, today: string): number {
  const settled = portfolio.orders.filter((order) => order.species === species && order.settled);
  const paidIn = sum(settled.map(({ type, amount }) => (type === 'SUBSCRIPTION' ? amount : -amount)));
  return valueOn(portfolio, species, today) - paidIn;
}
