import { StackActions } from '@react-navigation/native';

import type { RootStackParams } from '@/navigation/RootStackParams';
import { navigationRef } from '@/utils/navigationRef';

/** Leaves nothing of the test behind: going back from its result leads out of the investments. */
export function showResults(): void {
  const params: RootStackParams['DolarMepStack'] = {
    screen: 'InvestorProfileResultsScreen',
    params: { fromOptions: false },
  };
  navigationRef.dispatch(StackActions.replace('DolarMepStack', params));
}
