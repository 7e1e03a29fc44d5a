import { getText } from '@/i18n/getText';

import { spokenAs } from './spokenAs';

/**
 * Makes screen readers say the minus of an amount like "-$ 12.000". They skip the hyphen, so it would sound like income.
 */
export function spokenSign(text: string | number): object | undefined {
  const [, amount] = /^- ?([^\d\s]{0,4} ?\d.*)$/.exec(String(text)) ?? [];
  return amount ? spokenAs(getText('spoken.minus', { amount })) : undefined;
}
