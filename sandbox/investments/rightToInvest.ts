import type { MepUserStatus } from '../../src/services/DollarMepService.types.ts';
import { submissions } from '../areas/submissions.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

const NOT_ENABLED = table<string>({
  sindolares: 'INSUFFICIENT_SOCIOECONOMIC_LEVEL',
  sincomprobar: 'INSUFFICIENT_SOCIOECONOMIC_LEVEL',
  sinvalidar: 'RECENTLY_ONBOARDED',
});

/** With these reasons, customers may not trade dollars, but still receive those they bought, and invest in funds. */
const ONLY_TRADES = ['INSUFFICIENT_SOCIOECONOMIC_LEVEL', 'IN_CERTIFICACION_NEGATIVA'];

export const WITHDRAWN = 'investingWithdrawn';

/** Returns whether a customer may invest, and why not. */
export function rightToInvest(bank: Bank, customer: Customer): MepUserStatus {
  const { isProven } = submissions.of(bank)(customer);
  const reason =
    (bank.isOn(WITHDRAWN) && 'USER_DISABLED_FOR_EXCHANGE_OPS') ||
    (!isProven && NOT_ENABLED[customer.username]);
  // Customers who may not invest can still see what they have, and get it back.
  const enabledProducts = ['DOLLAR_MEP', 'FCI'];
  return { status: reason ? 'DISABLED' : 'ENABLED', reason: reason || '', enabledProducts };
}

/** Refuses customers who may not invest. Every order calls it, since the app may not know yet that they may not. */
export function checkRight(bank: Bank, customer: Customer, what: 'trade' | 'accredit' | 'subscribe') {
  const { status, reason } = rightToInvest(bank, customer);
  if (status === 'ENABLED' || (what !== 'trade' && ONLY_TRADES.includes(reason))) return;
  throw new Refusal(403, 'USER_DISABLED_FOR_EXCHANGE_OPS', 'No podés operar');
}
