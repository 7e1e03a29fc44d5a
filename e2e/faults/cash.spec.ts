import { addDays, dayOf } from '../../sandbox/frame/calendar.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, form, press, secondFactor } from './steps.ts';

const today = dayOf(new Date());

everyCallFails('cash', {
  steps: [
    ...secondFactor,
    ...form('inputExtraction', '700', 'continueExtraction'),
    button('Extraer para mí'),
    button('Extraer'),
    button('Extracción sin tarjeta'),
    press('HomeMainButtons.buttonMoreActions'),
  ],
  end: (page) => page.getByText('¡Orden de extracción generada!'),
  async held(ask) {
    const query = `page=1&pageSize=50&dateFrom=${addDays(today, -365)}&dateTo=${today}`;
    const { results } = await ask(`extractions/history?${query}`);
    return results.filter(({ amount }: { amount: number }) => amount === 700);
  },
  needs: {
    'POST extractions': 'is the order',
  },
});
