import { Refusal } from './Refusal.ts';

/** Returns an amount that the app sent. Refuses anything but a number: JavaScript would join a text instead of adding it. */
export function amountOf(sent: unknown): number {
  if (typeof sent !== 'number' || !Number.isFinite(sent)) throw new Refusal(422, 'INVALID_AMOUNT');
  return sent;
}

/**
 * The bank counts in cents; the app sends and reads amounts with decimals. Half a cent counts as one, also where binary
 * fractions fall short of it.
 */
export const toCents = (amount: unknown) => Math.round(Number((amountOf(amount) * 100).toPrecision(15)));
export const fromCents = (cents: number) => cents / 100;

/** "$ 1.234,50" or "-$ 1.234,50", as the bank writes it in its messages and documents. */
export function written(cents: number, currency = 'ARS') {
  const amount = Math.abs(cents / 100).toLocaleString('es-AR', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });
  return `${cents < 0 ? '-' : ''}${currency === 'USD' ? 'u$s' : '$'} ${amount}`;
}
