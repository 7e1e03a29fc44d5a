import { CommonActions, StackActions } from '@react-navigation/native';

import { storedApp } from '@/store/appSlice';
import { navigationRef } from '@/utils/navigationRef';

/**
 * Opens the wallet with a new sign-in, which leads to the scanner. Customers who haven't joined yet see the terms first:
 * the page where they have accepted them, if it lies below. Replaces a visit that is still open.
 */
export function openWallet(): void {
  const visit = navigationRef.getRootState()?.routes.at(-1);
  const isOpen = visit?.name === 'ModoStack';
  const hasJoined = storedApp().obModoSuccess;
  if (isOpen && !hasJoined && visit.state?.routes.at(-2)?.name === 'TyCModoScreen') {
    navigationRef.goBack();
    return;
  }
  const target = hasJoined
    ? { screen: 'OBModoScreen', params: { obModoSuccess: true } }
    : { screen: 'TyCModoScreen' };
  navigationRef.dispatch(
    isOpen ? StackActions.replace('ModoStack', target) : CommonActions.navigate('ModoStack', target),
  );
}
