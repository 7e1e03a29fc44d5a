import { atTheDoor } from './customers/atTheDoor.ts';
import type { CustomerSeed } from './customers/CustomerSeed.ts';
import { everyday } from './customers/everyday.ts';
import { withBills } from './customers/withBills.ts';
import { withCreditCards } from './customers/withCreditCards.ts';
import { withDebitCards } from './customers/withDebitCards.ts';
import { withInvestments } from './customers/withInvestments.ts';
import { withLoans } from './customers/withLoans.ts';

/** The initial password of every customer. */
export const PASSWORD = 'Demo1234';

/**
 * The customers of a new bank, one per situation, as the start page lists them. Their cards, loans, funds and the like
 * are defined in each feature's files, by user name.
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
