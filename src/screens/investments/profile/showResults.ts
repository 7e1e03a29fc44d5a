import { StackActions } from '@react-navigation/native';

import type { RootStackParams } from '@/navigation/RootStackParams';
import { navigationRef } from '@/utils/navigationRef';

/** Shows the result in place of the test, so that going back leaves the investments. */
export function showResults(): void {
  const params: RootStackParams['DolarMepStack'] = {
    screen: 'InvestorProfileResultsScreen',
    params: { fromOptions: false },
  };
  navigationRef.dispatch(StackActions.replace('DolarMepStack', params));
}
