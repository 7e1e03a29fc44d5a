import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

export const transfersHome = { name: 'TransferStack', params: { screen: 'TransfersHomeScreen' } };

/** The transfers anew, with the home below them, wherever the flow began that ends here. */
export const showTransfersHome = (navigation: AnyNavigation): void =>
  resetTo(navigation, [{ name: 'HomeStack' }, transfersHome]);
