import { resetTo } from '@/navigation/resetTo';
import { navigationRef } from '@/utils/navigationRef';

/** A fresh home of the payments, whose bills are asked for anew, over the account's. */
export const showPaymentsHome = (): void =>
  resetTo(navigationRef, [{ name: 'HomeStack' }, { name: 'PaymentsPMCStack' }]);
