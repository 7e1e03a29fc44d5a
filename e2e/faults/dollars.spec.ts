import { openDollars, openInvestments } from '../openInvestments.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, form, press, secondFactor, tick, write } from './steps.ts';

const confirm = [button('Confirmar'), tick('Acepto la declaración jurada')];

const later = press('AutomaticAccreditationLegalModal.later');
const amount = (side: 'origin' | 'destination') =>
  form(`CalculatorForm.${side}Input`, '50', 'CalculatorForm.buttonContinue');

type Movement = { instrument: string; creditAmount: number };
const TODAY = 'exchanges/dollar-mep/history?page=1&pageSize=10';

everyCallFails('dollars bought', {
  begin: openDollars,
  steps: [
    ...secondFactor,
    ...confirm,
    ...amount('destination'),
    press('PurchaseTermModal.immediate'),
    later,
    press('buyButton'),
    press('blueDollar'),
  ],
  end: (page) => page.getByText('Tu compra está siendo procesada'),
  held: async (ask) =>
    (await ask(TODAY)).results.filter(
      ({ instrument, creditAmount }: Movement) => instrument === 'AL30' && Math.abs(creditAmount - 50) < 0.5,
    ),
  needs: {
    'GET investments/dolar-mep/purchase-price': 'tells the price',
    'POST investments/dolar-mep/buy-dollars': 'is the order',
  },
});

everyCallFails('dollars sold', {
  begin: openDollars,
  steps: [
    ...secondFactor,
    ...confirm,
    ...amount('origin'),
    later,
    press('sellButton'),
    press('sellSelector'),
    press('blueDollar'),
  ],
  end: (page) => page.getByText('Tu venta está siendo procesada'),
  held: async (ask) => (await ask(TODAY)).results.filter(({ instrument }: Movement) => instrument === 'AY24'),
  needs: {
    'GET investments/dolar-mep/sale-price': 'tells the price',
    'POST investments/dolar-mep/sell-dollars': 'is the order',
  },
});

everyCallFails('dollars credited', {
  begin: (page) => openDollars(page, 'inversora'),
  steps: [
    press('SecondFactorModal.confirmButton'),
    write('SecondFactorModal.input', (bank) => bank.code('EMAIL', 'inversora')),
    button('Enviar código'),
    press('AccreditModal.buttonConfirm'),
    later,
    press('SellAvailableCard'),
    press('blueDollar'),
  ],
  end: (page) => page.getByText('Acreditaste'),
  held: async (ask) =>
    (await ask('investments/dolar-mep/tenure?account=7245780')).filter(
      ({ status, creditAmount }: { status: string; creditAmount: number }) =>
        status === 'LIQUIDATION' && creditAmount === 412.35,
    ),
  needs: {
    'GET investments/dolar-mep/tenure': 'lists what can be credited',
    'POST exchanges/dollar-mep/credit': 'is the order',
  },
});

everyCallFails('official exchange', {
  begin: openInvestments,
  steps: [
    ...secondFactor,
    ...confirm,
    ...form('ExchangeForm.destinationInput', '10', 'ExchangeForm.buttonContinue'),
    press('InvestmentsIntroModal.buttonContinue'),
    press('officialDollar'),
  ],
  end: (page) => page.getByText('Tu compra se realizó con éxito'),
  held: async (ask) => (await ask('exchanges/history?page=1&pageSize=10')).results,
  needs: {
    'GET account/products': 'tells whether the customer has both accounts',
    'GET user/phone': 'tells whether the phone is validated, without which nobody may exchange',
    'POST exchanges': 'is the order',
  },
});
