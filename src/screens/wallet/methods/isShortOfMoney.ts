import { EnumCurrency } from '@/constants/currencies';
import { EnumModule } from '@/constants/EnumModule';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { exceeds } from '@/utils/exceeds';

import type { PaymentMethodOption } from './paymentMethodsOf';

/** Debit cards and the account pay with what is in the account. What a credit card can pay its own bank knows. */
export const isShortOfMoney = (
  { kind }: PaymentMethodOption,
  account: SavingAccount | undefined,
  amount: number,
): boolean =>
  kind !== 'CREDIT' &&
  account?.module === EnumModule.CA &&
  account.currency === EnumCurrency.ARS &&
  exceeds(amount, account.availableBalance);
