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

/** Who is only short of documents may still have what they bought credited. */
const MAY_ACCREDIT = ['INSUFFICIENT_SOCIOECONOMIC_LEVEL', 'IN_CERTIFICACION_NEGATIVA'];

export const WITHDRAWN = 'investingWithdrawn';

/** What the customer may do with investments. */
export function rightToInvest(bank: Bank, customer: Customer): MepUserStatus {
  const { isProven } = submissions.of(bank)(customer);
  const reason =
    (bank.isOn(WITHDRAWN) && 'USER_DISABLED_FOR_EXCHANGE_OPS') ||
    (!isProven && NOT_ENABLED[customer.username]);
  // Who may not trade still looks at what is there, and gets it back.
  const enabledProducts = ['DOLLAR_MEP', 'FCI'];
  return { status: reason ? 'DISABLED' : 'ENABLED', reason: reason || '', enabledProducts };
}

/** The app may not know yet that a right was withdrawn, so every order is checked. */
export function checkRight(bank: Bank, customer: Customer, what: 'trade' | 'accredit') {
  const { status, reason } = rightToInvest(bank, customer);
  if (status === 'ENABLED' || (what === 'accredit' && MAY_ACCREDIT.includes(reason))) return;
  throw new Refusal(403, 'USER_DISABLED_FOR_EXCHANGE_OPS', 'No podés operar');
}
