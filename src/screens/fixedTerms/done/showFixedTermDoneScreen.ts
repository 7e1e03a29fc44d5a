import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { FixedTermsStackParams } from '../FixedTermsStackParams';

/** Nothing ends here any more: new code takes `showNewDoneScreen`. */
export const showFixedTermDoneScreen = (
  navigation: AnyNavigation,
  params: FixedTermsStackParams['FixedTermDoneScreen'],
): void => resetTo(navigation, [{ name: 'FixedTermDoneScreen', params }]);
