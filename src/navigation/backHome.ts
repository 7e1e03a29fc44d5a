import { CommonActions } from '@react-navigation/native';

import { navigationRef } from '@/utils/navigationRef';

/** To the home that lies below, as the customer left it. */
export const backHome = (): void => navigationRef.dispatch(CommonActions.navigate('HomeStack'));
