import { amountOf } from './amountOf';
import { plainDecimal } from './plainDecimal';

export type AmountRules = {
  /** Most decimals. */
  precision: number;
  /** Most characters, the separator included. */
  numberLength: number;
  /** A larger amount becomes this one. */
  limit: number;
};

export type TypedAmount = {
  /** What the field holds now, with a point before the decimals. */
  text: string;
  /** The amount to report; absent when there is nothing new to say. */
  value?: number;
};

/**
 * Drops the zeros of an amount that the customer begins again: 0,05 is shown as 0,00 once its 5 is deleted, and looks
 * as if there were nothing left to delete. A second separator tells that they type the whole amount anew.
 */
function withoutGivenUpZeros(input: string, before: string): string {
  const added = input.startsWith(before) ? input.slice(before.length) : '';
  const isAnew = amountOf(before) === 0 && before.includes('.') && /[.,]/.test(added);
  return isAnew ? added : input;
}

/**
 * Judges what the field holds after a key stroke or a paste, always as a whole. Nothing comes back when it can't be an
 * amount: then the text before stays. A paste that is too long is refused, not cut: a cut amount is another amount.
 */
export function typeAmount(
  input: string,
  before: string,
  { precision, numberLength, limit }: AmountRules,
): TypedAmount | undefined {
  const text = withoutGivenUpZeros(input, before).replace(',', '.');
  const amount = /^\d*(?:\.(\d*))?$/.exec(text);
  if (!amount || (amount[1]?.length ?? 0) > precision) return undefined;

  // Zeros that a deletion leaves in front stay for now: whoever turns 105 into 205 deletes the 1 first.
  const adding = input.length > before.length;
  if (adding && text === '00') return amountOf(before) === 0 ? { text: '' } : { text: '', value: 0 };
  const kept = adding ? text.replace(/^0+(?=\d)/, '') : text;
  if (adding && kept.length > numberLength) return undefined;

  const value = amountOf(kept);
  return value > limit ? { text: plainDecimal(limit, precision), value: limit } : { text: kept, value };
}
