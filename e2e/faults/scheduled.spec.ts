import { addDays, dayOf } from '../../sandbox/frame/calendar.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, payNewAlias, press, secondFactor, tab } from './steps.ts';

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
});
