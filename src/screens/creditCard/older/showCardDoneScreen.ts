import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { RequestCreditCardStackParams } from '../RequestCreditCardStackParams';

/** Ends a request on `CardDoneScreen`, with nothing behind it. */
export const showCardDoneScreen = (
  navigation: AnyNavigation,
  params: RequestCreditCardStackParams['CardDoneScreen'],
): void => resetTo(navigation, [{ name: 'CardDoneScreen', params }]);
