import { roundAmount } from './roundAmount';

/** Whether an amount is more than a balance or limit allows, to the cent: 0.1 + 0.2 isn't more than 0.3. */
export const exceeds = (amount: number, limit: number, decimals = 2) =>
  roundAmount(amount, decimals) > roundAmount(limit, decimals);
