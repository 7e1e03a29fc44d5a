import { everyCallFails } from './everyCallFails.ts';
import { button, form, press } from './steps.ts';

everyCallFails('sube', {
  steps: [press('SubeChargeSheet.account'), button('$20.000'), button(/^Lucía Ferreyra/), button('SUBE')],
  end: (page) => page.getByText(/¡Carga de \$20\.000,00 realizada con éxito!/),
  held: async (ask) =>
    (await ask('sube/loads')).filter(({ amount }: { amount: number }) => amount === 20_000),
  needs: {
    'GET sube/cards': 'lists the cards',
    'GET sube/card/available-amounts': 'lists the amounts',
    'POST sube/card/6061268812345678/amount-load': 'is the order',
  },
});

everyCallFails('new sube card', {
  steps: [
    press('SubeChargeSheet.account'),
    button('$2.000'),
    ...form('NewSubeScreen2.inputName', 'Mario Silva', 'NewSubeScreen2.buttonContinue'),
    ...form('NewSubeScreen.inputNumber', '6061268811112222', 'NewSubeScreen.buttonContinue'),
    button('Cargar Tarjeta'),
    button('SUBE'),
  ],
  end: (page) => page.getByText(/¡Carga de \$2\.000,00 realizada con éxito!/),
  held: async (ask) =>
    (await ask('sube/loads')).filter(
      ({ cardOwnerFullName }: { cardOwnerFullName: string }) => cardOwnerFullName === 'Mario Silva',
    ),
  needs: {
    'GET sube/card/available-amounts': 'lists the amounts',
    'GET sube/card/6061268811112222/validate-card-number': 'tells whether the card exists',
    'POST sube/card': 'saves the card',
    'POST sube/card/6061268811112222/amount-load': 'is the order',
  },
});
