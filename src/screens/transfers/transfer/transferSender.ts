import { carefulSender } from '@/services/carefulSender';
import { TransferService } from '@/services/TransferService';
import type { TransferAnswer, TransferRecord, TransferRequest } from '@/services/TransferService.types';

/** Returns a function that sends one transfer and returns its token. `run`: the failed scheduled transfer to pay. */
export const transferSender = (run?: string) =>
  carefulSender<TransferRequest, TransferRecord, TransferAnswer>({
    ...(run ? { kind: `run ${run}`, doubtMs: Number.POSITIVE_INFINITY } : { kind: 'transfer' }),
    send: TransferService.create,
    idIn: ({ token }) => token,
    list: () => TransferService.getTransfers({ pgPage: 1, pgSize: 15, progPending: false }),
    idOf: ({ token }) => token,
    isSame: (sent, { account, beneficiary, amount }) =>
      !sent.programmable && // the bank's own next run of a scheduled transfer looks like a payment of the failed one
      sent.amount === amount &&
      sent.originSubAccount.cbu === account.cbu &&
      sent.destinationSubAccount.cbu === beneficiary.cbu,
  });
