import { CurrencySymbol, symbolOf } from '@/constants/currencies';
import type { BankAmount } from '@/services/CreditCardsService.types';
import Formatter from '@/utils/Formatter';

/** What a card costs a month. Nothing is added to a card that costs nothing. */
export function monthlyPrice(price: BankAmount | undefined): string {
  const sign = (price?.currency && symbolOf(price.currency)) || CurrencySymbol.ARS;
  const amount = Formatter.currency(price?.value ?? 0, sign, 0);
  return `${amount}${price?.value === 0 ? ' / mes' : ' + IVA / mes'}`;
}
