import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { CreditCardStackParams } from '../CreditCardStackParams';

/** Opens the done screen as the only one in the card's stack, so that going back leaves the stack. */
export const showCreditCardActivationDoneScreen = (
  navigation: AnyNavigation,
  params: CreditCardStackParams['CreditCardActivationDoneScreen'],
): void => resetTo(navigation, [{ name: 'CreditCardActivationDoneScreen', params }]);
