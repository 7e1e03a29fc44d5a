import { CryptoService } from '@/services/CryptoService';
import { noop } from '@/utils/noop';

/** The path of an order's receipt, or nothing when the bank has none to give: its buttons say so. */
export const handleCreateReceipt = (transactionId: string): Promise<string | undefined> =>
  CryptoService.getReceipt(transactionId).catch(noop) as Promise<string | undefined>;
