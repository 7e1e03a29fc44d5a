import { CommonActions, StackActions } from '@react-navigation/native';

import { storeHolder } from '@/store/storeHolder';
import { navigationRef } from '@/utils/navigationRef';

/**
 * Opens the wallet with a new sign-in, which leads to the scanner. Customers who haven't joined yet see the terms first.
 * Replaces a visit that is still open.
 */
export function openWallet(): void {
  const isOpen = navigationRef.getRootState()?.routes.at(-1)?.name === 'ModoStack';
  const target = storeHolder.current?.getState().app.obModoSuccess
    ? { screen: 'OBModoScreen', params: { obModoSuccess: true } }
    : { screen: 'TyCModoScreen' };
  navigationRef.dispatch(
    isOpen ? StackActions.replace('ModoStack', target) : CommonActions.navigate('ModoStack', target),
  );
}
