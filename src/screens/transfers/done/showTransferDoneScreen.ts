import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { TransferDoneParams } from '../TransferStackParams';

/** Opens the last page of a transfer. Nobody can go back from it and send the transfer again. */
export const showTransferDoneScreen = (navigation: AnyNavigation, params: TransferDoneParams): void =>
  resetTo(navigation, [{ name: 'TransferDoneScreen', params }]);
