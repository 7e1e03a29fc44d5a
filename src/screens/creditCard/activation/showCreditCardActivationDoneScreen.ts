import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { CreditCardStackParams } from '../CreditCardStackParams';

/** Leaves nothing else in the card's stack, so that the way back leads out of it. */
export const showCreditCardActivationDoneScreen = (
  navigation: AnyNavigation,
  params: CreditCardStackParams['CreditCardActivationDoneScreen'],
): void => resetTo(navigation, [{ name: 'CreditCardActivationDoneScreen', params }]);
