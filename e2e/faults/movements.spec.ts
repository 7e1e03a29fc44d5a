import { everyCallFails } from './everyCallFails.ts';
import { press } from './steps.ts';

everyCallFails('movements', {
  steps: [{ ...press('movements'), at: (place) => place.getByTestId('movements').first() }],
  end: (page) => page.getByTestId('MovementsFilterScreen.list').getByText('Carga SUBE').first(),
  needs: {
    'GET account/*/movements': 'lists them',
  },
});
