import { CryptoService } from '@/services/CryptoService';
import { noop } from '@/utils/noop';

/** Returns the path of an order's receipt, or `undefined` if that fails: the buttons that use it then say so. */
export const handleCreateReceipt = (transactionId: string): Promise<string | undefined> =>
  CryptoService.getReceipt(transactionId).catch(noop) as Promise<string | undefined>;
