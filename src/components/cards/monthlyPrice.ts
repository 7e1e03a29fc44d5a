import { CurrencySymbol, symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { BankAmount } from '@/services/CreditCardsService.types';
import Formatter from '@/utils/Formatter';

/** Returns the text about a card's monthly price. For a free card, it doesn't mention the tax. */
export function monthlyPrice(price: BankAmount | undefined): string {
  const sign = (price?.currency && symbolOf(price.currency)) || CurrencySymbol.ARS;
  const isFree = price?.value === 0;
  return getText(isFree ? 'benefits.monthlyPriceOfNothing' : 'benefits.monthlyPrice', {
    price: Formatter.currency(price?.value ?? 0, sign, 0),
  });
}
