import { runSender } from '@/screens/transfers/scheduled/runSender';
import { seriesSender } from '@/screens/transfers/scheduled/seriesSender';
import { identifyDestination } from '@/screens/transfers/transfer/identifyDestination';
import { transferSender } from '@/screens/transfers/transfer/transferSender';
import { TransferService } from '@/services/TransferService';

import { confirmation, kind } from './confirmation';
import type { Me } from './Kind';

async function draftTo(text: string, { accounts }: Me) {
  const found = await identifyDestination({ text, currency: 'ARS', contacts: [], accounts });
  if (typeof found === 'string') throw new Error(found);
  const reason = { value: 'OTHERS', label: 'Otros' };
  return { account: accounts[0], beneficiary: found.destinationAccount, reason, amount: 1000, reference: '' };
}

export const transfers = {
  transfer: kind({
    path: /\/transfer$/,
    prepare: (me) => draftTo('paula.ferreyra', me),
    open: (me, draft) =>
      confirmation(me, {
        send: transferSender(),
        orderOf: (tokenValidate) => ({ ...draft, tokenValidate }),
      }),
  }),

  'scheduled transfer': kind({
    path: /\/programmable\/transfer$/,
    movesLater: true,
    prepare: (me) => draftTo('paula.ferreyra', me),
    open: (me, draft) =>
      confirmation(me, {
        send: seriesSender(),
        orderOf: (tokenValidate) => ({
          ...draft,
          ejecutionDate: '2026-04-01',
          programmableType: 'MONTH' as const,
          tokenValidate,
        }),
      }),
  }),

  'failed scheduled transfer': kind({
    customer: 'agendada',
    path: /\/transfer$/,
    isOnce: true,
    async prepare(me) {
      const [run] = await TransferService.getTransfers({ pgPage: 1, pgSize: 15, progPending: true });
      if (!run) throw new Error('No transfer has failed');
      return { run, ...(await draftTo(run.destinationSubAccount.cbu, me)), amount: run.amount };
    },
    open: (me, { run, ...draft }) =>
      confirmation(me, {
        send: runSender(run),
        orderOf: (tokenValidate) => ({ ...draft, tokenValidate }),
      }),
  }),
};
