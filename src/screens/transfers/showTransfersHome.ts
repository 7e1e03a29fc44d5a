import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

export const transfersHome = { name: 'TransferStack', params: { screen: 'TransfersHomeScreen' } };

/** Opens the first page of the transfers at the end of a flow. Going back from there leads to the app's home. */
export const showTransfersHome = (navigation: AnyNavigation): void =>
  resetTo(navigation, [{ name: 'HomeStack' }, transfersHome]);
