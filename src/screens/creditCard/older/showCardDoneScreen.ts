import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { RequestCreditCardStackParams } from '../RequestCreditCardStackParams';

/** Opens `CardDoneScreen` as the only screen of the stack, so that the customer can't go back into the request. */
export const showCardDoneScreen = (
  navigation: AnyNavigation,
  params: RequestCreditCardStackParams['CardDoneScreen'],
): void => resetTo(navigation, [{ name: 'CardDoneScreen', params }]);
