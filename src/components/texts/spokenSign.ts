import { getText } from '@/i18n/getText';

import { spokenAs } from './spokenAs';

/**
 * Makes screen readers say the minus of an amount like "-$ 12.000", and that "●●●●" is a hidden one. They skip the
 * hyphen, so it would sound like income.
 */
export function spokenSign(text: string | number): object | undefined {
  const shown = String(text);
  const [, amount] = /^- ?([^\d\s]{0,4} ?[\d●].*)$/.exec(shown) ?? [];
  const words = amount ? getText('spoken.minus', { amount }) : shown;
  const named = words.replace('●●●●', () => getText('spoken.hidden'));
  return named === shown ? undefined : spokenAs(named);
}
