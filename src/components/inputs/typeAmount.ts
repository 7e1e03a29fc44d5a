import { amountOf } from './amountOf';
import { plainDecimal } from './plainDecimal';

export type AmountRules = {
  /** Maximum number of decimals. */
  precision: number;
  /** Maximum number of characters, including the separator. */
  numberLength: number;
  /** Maximum amount. A larger one is replaced by it. */
  limit: number;
};

export type TypedAmount = {
  /** The field's new text, with a point before the decimals. */
  text: string;
  /** The amount to report. Absent when it hasn't changed. */
  value?: number;
};

/**
 * Drops leftover zeros when the customer starts an amount anew. When the 5 of 0,05 is deleted, the field shows 0,00 and
 * looks empty. A second separator then tells that a new amount begins.
 */
function withoutGivenUpZeros(input: string, before: string): string {
  const added = input.startsWith(before) ? input.slice(before.length) : '';
  const isAnew = amountOf(before) === 0 && before.includes('.') && /[.,]/.test(added);
  return isAnew ? added : input;
}

/**
 * Checks the field's whole text after a key stroke or a paste. Returns `undefined` if it can't be an amount: then the
 * old text stays. A paste that is too long is refused, not cut, since that would change the amount.
 */
export function typeAmount(
  input: string,
  before: string,
  { precision, numberLength, limit }: AmountRules,
): TypedAmount | undefined {
  const text = withoutGivenUpZeros(input, before).replace(',', '.');
  const amount = /^\d*(?:\.(\d*))?$/.exec(text);
  if (!amount || (amount[1]?.length ?? 0) > precision) return undefined;

  // Leading zeros stay after a deletion: to turn 105 into 205, the customer deletes the 1 first.
  const adding = input.length > before.length;
  if (adding && text === '00') return amountOf(before) === 0 ? { text: '' } : { text: '', value: 0 };
  const kept = adding ? text.replace(/^0+(?=\d)/, '') : text;
  if (adding && kept.length > numberLength) return undefined;

  const value = amountOf(kept);
  return value > limit ? { text: plainDecimal(limit, precision), value: limit } : { text: kept, value };
}
