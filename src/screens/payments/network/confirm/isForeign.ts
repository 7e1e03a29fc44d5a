import { EnumCurrency, symbolOf } from '@/constants/currencies';
import type { PMCInvoice } from '@/services/PMCService.types';

/** Whether a bill is in dollars or euros. Such bills can't be paid here, since the bank pays all of them in pesos. */
export const isForeign = ({ currency }: PMCInvoice): boolean =>
  currency !== EnumCurrency.ARS && symbolOf(currency) !== undefined;
