import { openCards } from '../cards/openCards.ts';
import { paymentsFrom } from '../cards/pastPayments.ts';
import type { CustomerSeed } from '../customers/CustomerSeed.ts';
import { pastPurchases } from '../investments/firstInvestors.ts';
import { firstDebts } from '../loans/firstDebts.ts';
import { pastDues } from '../loans/pastDues.ts';
import { dayOf } from './calendar.ts';
import { cbuOf } from './cbu.ts';
import { remember } from './Event.ts';
import type { Ledger } from './Ledger.ts';
import { liveTwoYears } from './liveTwoYears.ts';
import { toCents } from './money.ts';
import { tradeDaily } from './tradeDaily.ts';

/** The first 7 digits of every CBU: this bank and its only branch. */
const BANK = '9940001';
const NAMES = { ARS: 'pesos', USD: 'dolares', EUR: 'euros' };
const SUB_ACCOUNTS = { ARS: '1', USD: '2', EUR: '3' };

/**
 * Returns a free alias, such as "amigo.pesos.lumo". It has 20 characters at most, and no underscore. User names that
 * begin alike get a number, since an alias must lead to a single account.
 */
function aliasOf({ accounts }: Ledger, username: string, currency: string) {
  const isTaken = (wanted: string) => accounts.some(({ alias }) => alias.toLowerCase() === wanted);
  for (let place = 1; ; place += 1) {
    const end = `${place > 1 ? place : ''}.${currency}.lumo`;
    const alias = username.replaceAll('_', '-').slice(0, 20 - end.length) + end;
    if (!isTaken(alias)) return alias;
  }
}

export function openAccounts(
  ledger: Ledger,
  { username, documentNumber, accounts }: CustomerSeed,
  now: Date,
) {
  const cards = openCards({ username, documentNumber }, dayOf(now));
  for (const { currency, balance, lived, traded, status = 'ACTIVE' } of accounts) {
    const subAccount = SUB_ACCOUNTS[currency];
    const account = ledger.open({
      owner: username,
      number: documentNumber.slice(-7),
      subAccount,
      branch: '1',
      cbu: cbuOf(BANK, `${documentNumber.padStart(10, '0')}00${subAccount}`),
      alias: aliasOf(ledger, username, NAMES[currency]),
      currency,
      status: 'ACTIVE',
    });
    const past = paymentsFrom(currency, cards);
    if (currency === 'ARS')
      past.push(...pastDues(firstDebts(username, dayOf(now))), ...pastPurchases(username, now));
    if (lived) liveTwoYears(ledger, account, toCents(balance), now, past);
    else if (traded) tradeDaily(ledger, account, toCents(balance), traded, now);
    else remember(ledger, account, toCents(balance), past, now);
    account.status = status;
  }
}
