import { everyCallFails } from './everyCallFails.ts';
import { button, form } from './steps.ts';

everyCallFails('topUp', {
  steps: [
    button('Confirmar'),
    button('$1.500'),
    ...form('AddPhoneScreen.inputNumber', '3515550199', 'AddPhoneScreen.buttonContinue'),
    button('Zorzal'),
    button('Nueva carga'),
    button('Recargas'),
  ],
  end: (page) => page.getByText(/Carga de \$1\.500,00 al celular 3515550199/),
  held: async (ask) =>
    (await ask('refill/telephony/loads')).filter(({ amount }: { amount: number }) => amount === 1500),
  needs: {
    'GET refill/telephony/available-providers': 'lists the phone companies',
    'GET refill/telephony/available-amounts': 'lists the amounts',
    'POST refill/telephony/': 'saves the number, which can only then be topped up',
    'POST refill/telephony/amount-load': 'is the order',
  },
});
