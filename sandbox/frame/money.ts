import { Refusal } from './Refusal.ts';

/** Returns an amount that the app sent. Refuses anything but a number: JavaScript would append a text, not add it. */
export function amountOf(sent: unknown): number {
  if (typeof sent !== 'number' || !Number.isFinite(sent)) throw new Refusal(422, 'INVALID_AMOUNT');
  return sent;
}

/**
 * Converts an amount of the app, which has decimals, to cents, in which the bank counts. Half a cent is rounded up, in
 * spite of floating-point errors.
 */
export const toCents = (amount: unknown) => Math.round(Number((amountOf(amount) * 100).toPrecision(15)));
export const fromCents = (cents: number) => cents / 100;

/** Formats an amount for messages and documents: "$ 1.234,50" or "-$ 1.234,50". */
export function written(cents: number, currency = 'ARS') {
  const amount = Math.abs(cents / 100).toLocaleString('es-AR', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });
  return `${cents < 0 ? '-' : ''}${currency === 'USD' ? 'u$s' : '$'} ${amount}`;
}
