import { carefulSender } from '@/services/carefulSender';
import { TransferService } from '@/services/TransferService';
import type { TransferAnswer, TransferRecord, TransferRequest } from '@/services/TransferService.types';

/** Sends the transfer of one confirmation, or of a run that waited for it, and gives its token. */
export const transferSender = (run?: string) =>
  carefulSender<TransferRequest, TransferRecord, TransferAnswer>({
    ...(run ? { kind: `run ${run}`, doubtMs: Number.POSITIVE_INFINITY } : { kind: 'transfer' }),
    send: TransferService.create,
    nameIn: ({ token }) => token,
    list: () => TransferService.getTransfers({ pgPage: 1, pgSize: 15, progPending: false }),
    nameOf: ({ token }) => token,
    isSame: (sent, { account, beneficiary, amount }) =>
      sent.amount === amount &&
      sent.originSubAccount.cbu === account.cbu &&
      sent.destinationSubAccount.cbu === beneficiary.cbu,
  });
