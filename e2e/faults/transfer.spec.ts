import { dayOf } from '../../sandbox/frame/calendar.ts';
import { everyCallFails } from './everyCallFails.ts';
import { payNewAlias, press, secondFactor, tab } from './steps.ts';

const today = dayOf(new Date());

everyCallFails('transfer', {
  steps: [
    ...secondFactor,
    press('TransferScreen.buttonSwipeConfirm'),
    ...payNewAlias,
    press('TransferScreen.buttonNewTransfer'),
    tab('Transferir'),
  ],
  end: (page) => page.getByText('¡Se realizó tu transferencia!'),
  async held(ask) {
    const query = `page=1&pageSize=50&sinceDate=${today}&untilDate=${today}&status=COMPLETED`;
    const { results } = await ask(`transfer?${query}`);
    return results.filter(({ amount }: { amount: number }) => amount === 1234.5);
  },
  needs: {
    'GET contacts/info': 'tells whose account it is',
    'GET catalogs/transfer/concepts': 'lists the reasons, of which one must be chosen',
    'POST transfer': 'is the order',
  },
});
