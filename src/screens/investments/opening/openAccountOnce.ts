import { MEP_ERROR_CODES } from '@/constants/EnumInvestments';
import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import type { AnyNavigation } from '@/navigation/resetTo';
import { DollarMepService } from '@/services/DollarMepService';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { storedApp } from '@/store/appSlice';
import { staying } from '@/store/ordersOnTheWay';
import { showGenericError } from '@/store/showGenericError';
import { briefly } from '@/utils/openCalls';

import { showAccountOpened } from './showAccountOpened';

/** Error codes that mean: the bank has the request, and opens the account later. */
const OPENED_LATER: readonly unknown[] = [
  MEP_ERROR_CODES.DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED,
  MEP_ERROR_CODES.DOLLAR_MEP_ACCOUNT_CREATION_FAILED,
];

/** Loads the investment account into the store, where the whole app sees it. Returns whether there is one. */
export async function readAccount(): Promise<boolean> {
  await briefly(() => DollarMepService.getClientAccount(storedApp().accounts[0]?.account ?? ''));
  return storedApp().mep.hasMepAccount === true;
}

/** Has the bank open the investment account. */
export function openAccountOnce(navigation: AnyNavigation, onOpenedLater: () => void) {
  let isOpenedLater = false;
  return changeOnce({
    async send({ dollars, pesos }: Record<'dollars' | 'pesos', SavingAccount>) {
      try {
        await DollarMepService.createClientAccount(dollars, pesos);
      } catch (error) {
        isOpenedLater = OPENED_LATER.includes(ServiceError.from(error).code);
        if (!isOpenedLater) throw error;
      }
    },
    isDone: readAccount,
    /** An account that was still being opened at the last try may exist by now, so that the bank refuses another one. */
    async onRefused() {
      if (await staying(readAccount())) showAccountOpened(navigation);
      else showGenericError();
    },
    async onAccepted() {
      if (isOpenedLater) return onOpenedLater();
      await staying(readAccount());
      showAccountOpened(navigation);
    },
    place: getText('dolarMep.investments'),
  });
}
