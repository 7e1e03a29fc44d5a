import type { Page } from '@playwright/test';

import { openCrypto } from '../openCrypto.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, form, press, SOON } from './steps.ts';

const confirm = [
  button('Confirmar'),
  {
    at: (place: Pick<Page, 'getByRole'>) =>
      place.getByRole('checkbox', { name: 'Acepto las condiciones', checked: false }),
    act: (found: ReturnType<Page['getByRole']>) => found.click(SOON),
  },
];

type Operation = { originAmount: number; destinationSymbol: string };

everyCallFails('coins bought', {
  begin: openCrypto,
  steps: [
    ...confirm,
    ...form('CalculatorForm.originInput', '1234,50', 'CalculatorForm.buttonContinue'),
    press('CurrencyHomeScreen.buttonBuy'),
    press('CryptoMainScreen.buttonLTC'),
  ],
  end: (page) => page.getByText('¡Tu compra de Criptomoneda fue éxitosa!'),
  held: async (ask) =>
    (await ask('crypto/movements')).filter(({ originAmount }: Operation) => originAmount === 1234.5),
});

everyCallFails('coins sold', {
  begin: openCrypto,
  steps: [
    ...confirm,
    ...form('CalculatorForm.originInput', '100', 'CalculatorForm.buttonContinue'),
    press('CurrencyHomeScreen.buttonSell'),
    press('CryptoMainScreen.buttonUSDC'),
  ],
  end: (page) => page.getByText('¡Tu venta de Criptomoneda fue éxitosa!'),
  held: async (ask) =>
    (await ask('crypto/movements')).filter(({ destinationSymbol }: Operation) => destinationSymbol === 'ARS'),
});
