import { CurrencySymbol } from '@/constants/currencies';
import { getText } from '@/i18n/getText';

const names = { ARS: 'spoken.pesos', USD: 'spoken.dollars', EUR: 'spoken.euros' } as const;

/** Returns an amount as a screen reader should say it, because "$" alone would be read as dollars. */
export function spokenAmount(figures: string, currency: string): string {
  const codes = Object.keys(names) as (keyof typeof names)[];
  const code = codes.find((each) => currency === each || currency === CurrencySymbol[each]);
  return `${figures} ${code ? getText(names[code]) : currency}`;
}
