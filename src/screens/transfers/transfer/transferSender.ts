import { carefulSender } from '@/services/carefulSender';
import { TransferService } from '@/services/TransferService';
import type { TransferAnswer, TransferRecord, TransferRequest } from '@/services/TransferService.types';

/** Sends the transfer of one confirmation and gives its token. */
export const transferSender = () =>
  carefulSender<TransferRequest, TransferRecord, TransferAnswer>({
    kind: 'transfer',
    send: TransferService.create,
    nameIn: ({ token }) => token,
    list: () => TransferService.getTransfers({ pgPage: 1, pgSize: 15, progPending: false }),
    nameOf: ({ token }) => token,
    isSame: (sent, { account, beneficiary, amount }) =>
      sent.amount === amount &&
      sent.originSubAccount.cbu === account.cbu &&
      sent.destinationSubAccount.cbu === beneficiary.cbu,
  });
