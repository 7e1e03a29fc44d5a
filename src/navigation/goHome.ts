import { CommonActions } from '@react-navigation/native';

import { navigationRef } from '@/utils/navigationRef';

import { resetTo } from './resetTo';

/** Returns to the open home, as the customer left it. If none is open, shows a new one with no way back from it. */
export function goHome(): void {
  const liesBelow = navigationRef.current?.getRootState()?.routes.some(({ name }) => name === 'HomeStack');
  if (liesBelow) navigationRef.dispatch(CommonActions.navigate('HomeStack'));
  else resetTo(navigationRef, [{ name: 'HomeStack' }]);
}
