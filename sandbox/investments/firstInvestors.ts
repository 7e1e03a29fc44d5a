import type { Bank } from '../frame/Bank.ts';
import { addDays, nextBusinessDay } from '../frame/calendar.ts';
import type { Investor, Tenure } from './Investor.ts';

const MINUTE = 60_000;

/** Bought so many days ago. Without `readyAt` it has been ready for long. */
const bought = (bank: Bank, daysAgo: number, dollars: number, change: Partial<Tenure> = {}): Tenure => {
  const createDate = addDays(bank.clock.today(), -daysAgo);
  return {
    createDate,
    creditAvailableDate: nextBusinessDay(createDate),
    creditAmount: dollars,
    creditAmount24: Math.round(dollars * 100.2) / 100,
    quantityDays: 1,
    quantityTitles: Math.round(dollars * 1.5),
    flow: 'DEBIT',
    readyAt: new Date(0),
    ...change,
  };
};

/** Dollars in every state, so that each can be seen at once. */
function everyState(bank: Bank): Tenure[] {
  const { clock } = bank;
  const tomorrow = nextBusinessDay(clock.today());
  const soon = new Date(clock.now().getTime() + 10 * MINUTE);
  return [
    bought(bank, 0, 150, { creditAvailableDate: tomorrow, readyAt: new Date(8.64e15) }),
    bought(bank, 4, 98.7, { creditAvailableDate: clock.today(), readyAt: soon, flow: 'CREDIT' }),
    bought(bank, 7, 412.35),
    bought(bank, 7, 412.35),
    bought(bank, 9, 75, { isOrdered: true, creditAvailableDate: clock.today() }),
    bought(bank, 9, 60.5, { isOrdered: true, creditAvailableDate: tomorrow }),
  ];
}

/** The dollars that some customers have on their way from the first day. */
export const firstTenures: Record<string, (bank: Bank) => Investor['tenures']> = {
  inversora: everyState,
  sincomprobar: (bank) => [bought(bank, 5, 220)],
};
