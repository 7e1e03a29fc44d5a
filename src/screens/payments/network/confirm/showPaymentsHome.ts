import { resetTo } from '@/navigation/resetTo';
import { navigationRef } from '@/utils/navigationRef';

/** Opens the first page of the payments, which reloads the bills. Going back from there leads to the app's home. */
export const showPaymentsHome = (): void =>
  resetTo(navigationRef, [{ name: 'HomeStack' }, { name: 'PaymentsPMCStack' }]);
