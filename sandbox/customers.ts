import { atTheDoor } from './customers/atTheDoor.ts';
import type { CustomerSeed } from './customers/CustomerSeed.ts';
import { everyday } from './customers/everyday.ts';
import { withBills } from './customers/withBills.ts';
import { withCreditCards } from './customers/withCreditCards.ts';
import { withDebitCards } from './customers/withDebitCards.ts';
import { withInvestments } from './customers/withInvestments.ts';
import { withLoans } from './customers/withLoans.ts';

/** What everybody's password is at first. */
export const PASSWORD = 'Demo1234';

/**
 * The people who bank here, one per situation, listed on the bank's start page. What a feature knows of them (cards,
 * loans, funds …) stands in that feature's area, by user name.
 */
export const customerSeeds: CustomerSeed[] = [
  ...everyday,
  ...atTheDoor,
  ...withBills,
  ...withCreditCards,
  ...withDebitCards,
  ...withInvestments,
  ...withLoans,
];
