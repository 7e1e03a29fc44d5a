import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { CryptoDoneParams } from '../CryptoStackParams';

/** The end of an order. Nothing of its way is left to go back to. */
export const showCryptoExchangeDoneScreen = (navigation: AnyNavigation, params: CryptoDoneParams): void =>
  resetTo(navigation, [{ name: 'CryptoExchangeDoneScreen', params }]);
