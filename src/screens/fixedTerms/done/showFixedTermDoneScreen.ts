import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { FixedTermsStackParams } from '../FixedTermsStackParams';

/** Opens the old success screen. No longer used: new code calls `showNewDoneScreen`. */
export const showFixedTermDoneScreen = (
  navigation: AnyNavigation,
  params: FixedTermsStackParams['FixedTermDoneScreen'],
): void => resetTo(navigation, [{ name: 'FixedTermDoneScreen', params }]);
