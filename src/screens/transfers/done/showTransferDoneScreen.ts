import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { TransferDoneParams } from '../TransferStackParams';

/** The end of a transfer: nothing is left to go back to, so that nobody sends it again. */
export const showTransferDoneScreen = (navigation: AnyNavigation, params: TransferDoneParams): void =>
  resetTo(navigation, [{ name: 'TransferDoneScreen', params }]);
