import { EnumCurrency } from '@/constants/currencies';
import { EnumModule } from '@/constants/EnumModule';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { exceeds } from '@/utils/exceeds';

import type { PaymentMethodOption } from './paymentMethodsOf';

/** Whether the balance is too low. Always `false` for credit cards, whose limit the app doesn't know. */
export const isShortOfMoney = (
  { kind }: PaymentMethodOption,
  account: SavingAccount | undefined,
  amount: number,
): boolean =>
  kind !== 'CREDIT' &&
  account?.module === EnumModule.CA &&
  account.currency === EnumCurrency.ARS &&
  exceeds(amount, account.availableBalance);
