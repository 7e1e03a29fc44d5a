import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { FixedTermsStackParams } from '../FixedTermsStackParams';

export const showFixedTermDoneScreen = (
  navigation: AnyNavigation,
  params: FixedTermsStackParams['FixedTermDoneScreen'],
): void => resetTo(navigation, [{ name: 'FixedTermDoneScreen', params }]);
