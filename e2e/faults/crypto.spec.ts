import { openCrypto } from '../openCrypto.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, form, press, tick } from './steps.ts';

const confirm = [button('Confirmar'), tick('Acepto las condiciones')];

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
  needs: {
    'GET crypto/rates/LTC': 'tells the price',
    'GET crypto/user/has-signed-terms': "tells whether the exchange's terms are accepted",
    'POST crypto/prepare-purchase-order': 'reserves the price',
    'POST crypto/confirm-purchase-order/*': 'is the order',
  },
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
  needs: {
    'GET crypto/rates/USDC': 'tells the price',
    'POST crypto/prepare-sale-order': 'reserves the price',
    'POST crypto/confirm-sale-order/*': 'is the order',
  },
});
