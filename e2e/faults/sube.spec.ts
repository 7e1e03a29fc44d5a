import { everyCallFails } from './everyCallFails.ts';
import { button, press } from './steps.ts';

everyCallFails('sube', {
  steps: [press('SubeChargeSheet.account'), button('$20.000'), button(/^Lucía Ferreyra/), button('SUBE')],
  end: (page) => page.getByText(/¡Carga de \$20\.000,00 realizada con éxito!/),
  held: async (ask) =>
    (await ask('sube/loads')).filter(({ amount }: { amount: number }) => amount === 20_000),
});
