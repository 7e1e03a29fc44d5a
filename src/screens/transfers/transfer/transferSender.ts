import { EnumCreateTransferErrors } from '@/constants/EnumCreateTransferErrors';
import { getNetworkState } from '@/platform/network';
import { ServiceError } from '@/services/http/ServiceError';
import { TransferService } from '@/services/TransferService';
import type { TransferRequest } from '@/services/TransferService.types';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { LOST_ANSWER } from './showTransferError';

const lastTransfers = () => TransferService.getTransfers({ pgPage: 1, pgSize: 15, progPending: false });

/** Without a clear refusal the bank may have carried the transfer out, and only its answer got lost. */
const isUnclear = ({ status = 0, code }: ServiceError) =>
  (status === 0 || status >= 500) && !Object.hasOwn(EnumCreateTransferErrors, code);

/**
 * Sends the transfer of one confirmation and gives its token. Whoever confirms again after a lost answer doesn't pay
 * twice: the bank's history tells first whether the money has left.
 */
export function transferSender() {
  let knownBefore: ReadonlySet<string> | undefined;
  let hasSent = false;
  let isUnsure = false;
  lastTransfers().then((transfers) => {
    // A list that comes after the transfer was sent may hold it already, and tells nothing.
    if (!hasSent) knownBefore = new Set(transfers.map(({ token }) => token));
  }, noop);

  async function findSent({ account, beneficiary, amount }: TransferRequest): Promise<string | undefined> {
    const transfers = knownBefore && (await lastTransfers().catch(noop));
    if (!transfers) throw new ServiceError(undefined, LOST_ANSWER);
    return transfers.find(
      (sent) =>
        !knownBefore?.has(sent.token) &&
        sent.amount === amount &&
        sent.originSubAccount.cbu === account.cbu &&
        sent.destinationSubAccount.cbu === beneficiary.cbu,
    )?.token;
  }

  return async function send(transfer: TransferRequest): Promise<string | undefined> {
    const sent = isUnsure && (await findSent(transfer));
    if (sent) return sent;
    const { isConnected } = await getNetworkState();
    if (!isConnected) throw new ServiceError(0);
    hasSent = true;
    try {
      const answer = await TransferService.create(transfer);
      return answer?.token;
    } catch (error) {
      if (!isUnclear(ServiceError.from(error))) throw error;
      isUnsure = true;
      await timeout(1000); // the bank may still be at work on it
      const token = await findSent(transfer);
      if (token) return token;
      throw error;
    }
  };
}
