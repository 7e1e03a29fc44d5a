import type { Bank } from '../frame/Bank.ts';
import { addDays, momentOf, nextBusinessDay } from '../frame/calendar.ts';
import { table } from '../frame/table.ts';
import type { Investor, Tenure } from './Investor.ts';

const MINUTE = 60_000;

/** Bought so many days ago. */
const bought = (bank: Bank, daysAgo: number, dollars: number, change: Partial<Tenure> = {}): Tenure => {
  const createDate = addDays(bank.clock.today(), -daysAgo);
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

/** Dollars in every state, so that each can be seen at once. */
function everyState(bank: Bank): Tenure[] {
  const { clock } = bank;
  const tomorrow = nextBusinessDay(clock.today());
  const today = {
    creditAvailableDate: clock.today(),
    readyAt: new Date(clock.now().getTime() + 10 * MINUTE),
  };
  return [
    bought(bank, 0, 150),
    bought(bank, 4, 98.7, { ...today, flow: 'CREDIT' }),
    bought(bank, 7, 412.35),
    bought(bank, 7, 412.35),
    bought(bank, 9, 75, { ...today, isOrdered: true }),
    bought(bank, 9, 60.5, {
      creditAvailableDate: tomorrow,
      readyAt: momentOf(tomorrow, 10),
      isOrdered: true,
    }),
  ];
}

/** The dollars that some customers have on their way from the first day. */
export const firstTenures = table<(bank: Bank) => Investor['tenures']>({
  inversora: everyState,
  sincomprobar: (bank) => [bought(bank, 5, 220)],
});
