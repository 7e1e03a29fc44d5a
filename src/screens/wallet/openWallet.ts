import { CommonActions, StackActions } from '@react-navigation/native';

import { navigationRef } from '@/utils/navigationRef';

/** Opens the wallet with a new sign-in, which leads to the scanner. Replaces a visit that is still open. */
export function openWallet(): void {
  const isOpen = navigationRef.getRootState()?.routes.at(-1)?.name === 'ModoStack';
  const target = { screen: 'OBModoScreen', params: { obModoSuccess: true } };
  navigationRef.dispatch(
    isOpen ? StackActions.replace('ModoStack', target) : CommonActions.navigate('ModoStack', target),
  );
}
