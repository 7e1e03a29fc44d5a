import { CommonActions, StackActions } from '@react-navigation/native';

import { navigationRef } from '@/utils/navigationRef';

/** Signs in anew, which leads to the scanner. Nothing of an earlier visit to the wallet stays open below. */
export function openWallet(): void {
  const isOpen = navigationRef.getRootState()?.routes.at(-1)?.name === 'ModoStack';
  const target = { screen: 'OBModoScreen', params: { obModoSuccess: true } };
  navigationRef.dispatch(
    isOpen ? StackActions.replace('ModoStack', target) : CommonActions.navigate('ModoStack', target),
  );
}
