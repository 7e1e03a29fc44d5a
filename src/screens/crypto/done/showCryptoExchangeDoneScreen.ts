import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { CryptoDoneParams } from '../CryptoStackParams';

/** Shows the result of an order. It replaces the pages of the order, so that nobody goes back to them. */
export const showCryptoExchangeDoneScreen = (navigation: AnyNavigation, params: CryptoDoneParams): void =>
  resetTo(navigation, [{ name: 'CryptoExchangeDoneScreen', params }]);
