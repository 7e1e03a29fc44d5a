import { randomBytes } from 'node:crypto';

import type { EnumErrorCode } from '../../src/constants/EnumWallet.ts';
import type { ModoCard } from '../../src/services/ModoService.types.ts';
import { creditCards } from '../areas/creditCards.ts';
import { type Card, closingFrom, entryOf, lastClosed } from '../cards/Card.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays } from '../frame/calendar.ts';
import { toCents } from '../frame/money.ts';

export type Purchase = {
  merchant: string;
  /** In cents: all that the customer pays, interest included. */
  amount: number;
  /** The number of installments. */
  quantity: number;
  /** `undefined` for a payment from the account. */
  card: ModoCard | undefined;
};

const creditCardOf = (bank: Bank, customer: Customer, card: ModoCard) =>
  creditCards
    .of(bank)(customer)
    .find(({ number }) => number.endsWith(card.last_digits));

const accountOf = ({ ledger }: Bank, { username }: Customer) =>
  ledger.find({ owner: username, currency: 'ARS' });

/** Returns why a purchase can't be charged, or `undefined` if it can. */
export function refusalOf(
  bank: Bank,
  customer: Customer,
  { card, amount, quantity }: Purchase,
): EnumErrorCode | undefined {
  if (card?.card_type !== 'CREDIT')
    return accountOf(bank, customer).balance < amount ? 'INSUFFICIENT_FUNDS' : undefined;
  const credit = creditCardOf(bank, customer, card);
  if (credit?.status !== 'APPROVED') return 'NOT_CURRENT_CARD';
  // The third limit is what is left for single payments, the fourth for installments.
  const left = entryOf(credit, bank.clock.today()).limits[quantity === 1 ? 2 : 3]?.amount.value ?? 0;
  return amount > toCents(left) ? 'INSUFFICIENT_FUNDS' : undefined;
}

/** Charges a purchase to the credit card or the account. */
export function charge(bank: Bank, customer: Customer, purchase: Purchase) {
  const { card, amount, merchant } = purchase;
  const credit = card?.card_type === 'CREDIT' && creditCardOf(bank, customer, card);
  if (credit) return chargeInParts(bank, credit, purchase);
  const from = { account: accountOf(bank, customer), kind: 'purchase', description: merchant } as const;
  bank.ledger.move({ amount, from });
}

/** Adds the installments to the card, one per statement from the next on. The last one takes the rounding error. */
function chargeInParts({ clock }: Bank, credit: Card, { merchant, amount, quantity }: Purchase) {
  const ticket = randomBytes(3).toString('hex');
  const today = clock.today();
  const last = lastClosed(credit, today);
  const each = Math.round(amount / quantity);
  const two = (count: number) => String(count).padStart(2, '0');
  for (let part = 1; part <= quantity; part += 1) {
    credit.purchases.unshift({
      date: part === 1 ? today : addDays(closingFrom(credit, last, part - 1), 1),
      ticket,
      establishment: quantity === 1 ? merchant : `${merchant} ${two(part)}/${two(quantity)}`,
      currency: 'ARS',
      amount: part < quantity ? each : amount - each * (quantity - 1),
    });
  }
}
