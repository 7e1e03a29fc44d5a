import { CommonActions } from '@react-navigation/native';

import { navigationRef } from '@/utils/navigationRef';

import { resetTo } from './resetTo';

/** To the home that lies below, as the customer left it, or else to a new one with nothing to go back to. */
export function goHome(): void {
  const liesBelow = navigationRef.current?.getRootState()?.routes.some(({ name }) => name === 'HomeStack');
  if (liesBelow) navigationRef.dispatch(CommonActions.navigate('HomeStack'));
  else resetTo(navigationRef, [{ name: 'HomeStack' }]);
}
