import type { Page } from '@playwright/test';

import { addDays, dayOf } from '../../sandbox/frame/calendar.ts';
import type { ScheduledTransferRecord } from '../../src/services/ScheduledTransferService.types.ts';
import { openTransfers } from '../openTransfers.ts';
import { everyCallFails } from './everyCallFails.ts';
import type { Ask } from './Journey.ts';
import { askAgain, button, payNewAlias, press, SOON, secondFactor, tab, write } from './steps.ts';

const tomorrow = addDays(dayOf(new Date()), 1);

everyCallFails('scheduled', {
  steps: [
    ...secondFactor,
    press('TransferScreen.buttonSwipeConfirm'),
    press('ScheduledTransferScreen.buttonContinue'),
    press(`MonthCalendar.${tomorrow}`),
    ...payNewAlias,
    button(/^Programar transferencia/),
    tab('Transferir'),
  ],
  end: (page) => page.getByTestId('NewDoneScreen').getByText('1.234,50'),
  async held(ask) {
    const series = await ask('programmable/transfer/history');
    return series.filter(({ amount }: { amount: number }) => amount === 1234.5);
  },
  needs: {
    'GET contacts/info': 'tells whose account it is',
    'GET catalogs/transfer/concepts': 'lists the reasons, of which one must be chosen',
    'POST programmable/transfer': 'is the order',
  },
});

const PAULA = 'Editar: Paula Ferreyra';
const choosePaula = [button(PAULA), askAgain, press('ScheduledTransfersSection')];
const begin = (page: Page) => openTransfers(page, 'agendada');
const list = (page: Page) => page.getByTestId('ScheduledTransfersSection').locator('..');
const listed = (ask: Ask): Promise<ScheduledTransferRecord[]> => ask('programmable/transfer/history');

everyCallFails('change of a scheduled transfer', {
  begin,
  steps: [
    press('SecondFactorModal.confirmButton'),
    write('SecondFactorModal.input', (bank) => bank.code('EMAIL', 'agendada')),
    button('Enviar código'),
    button('Guardar cambios'),
    {
      at: (place) => place.getByTestId('TransferScreen.inputAmount'),
      async act(found) {
        await found.fill('13000', SOON);
        await found.page().getByTestId('TransferScreen.buttonContinue').click(SOON);
      },
    },
    button('Monto: $12.500,00'),
    ...choosePaula,
  ],
  end: (page) => list(page).getByText('$13.000,00'),
  held: async (ask) => (await listed(ask)).filter(({ amount }) => amount === 13_000),
  needs: {
    'GET programmable/transfer/history': 'lists the scheduled transfers',
    'POST programmable/transfer/edit': 'is the order',
  },
});

everyCallFails('end of a scheduled transfer', {
  begin,
  steps: [press('EditActionSheet.confirm'), button('Cancelar transferencia'), ...choosePaula],
  end: (page) =>
    list(page)
      .filter({ hasNot: page.getByRole('button', { name: PAULA }) })
      .getByRole('button', { name: /^Editar: Gomez/ }),
  held: async (ask) => ((await listed(ask)).length < 3 ? ['given up'] : []),
  needs: {
    'GET programmable/transfer/history': 'lists the scheduled transfers',
    'POST programmable/transfer/delete': 'is the order',
  },
});
