import { openInvestments } from '../openInvestments.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, form, press, secondFactor, tick } from './steps.ts';

const confirm = [button('Confirmar'), tick('Acepto los términos y el reglamento')];

type Holding = { investmentAmount?: number };

everyCallFails('fund bought', {
  begin: openInvestments,
  steps: [
    ...secondFactor,
    ...confirm,
    ...form('FciEnterAmountInvestScreen.amount', '1234,50', 'FciEnterAmountInvestScreen.continue'),
    press('FciMyFundScreen.invest'),
    press('HoldingCard.14296'),
    press('investmentFunds'),
  ],
  end: (page) => page.getByText('¡Tu orden fue aceptada!'),
  held: async (ask) =>
    (await ask('fci/tenure')).tenure.filter(({ investmentAmount }: Holding) => investmentAmount === 1234.5),
  needs: {
    'GET fci/funds': 'lists the funds',
    'GET fci/tenure': 'lists the holdings, where the journey begins',
    'POST fci/subscription': 'is the order',
  },
});

everyCallFails('fund taken back', {
  begin: openInvestments,
  steps: [
    ...secondFactor,
    ...confirm,
    press('FciEnterAmountWithdrawScreen.continue'), // the smallest amount is filled in already
    press('FciMyFundScreen.withdraw'),
    press('HoldingCard.14296'),
    press('investmentFunds'),
  ],
  end: (page) => page.getByText('Retiraste', { exact: true }),
  held: async (ask) =>
    (await ask('fci/tenure')).tenure.filter(({ investmentAmount }: Holding) => investmentAmount === -1000),
  needs: {
    'GET fci/funds': 'lists the funds',
    'GET fci/tenure': 'tells what can be taken back',
    'POST fci/rescue': 'is the order',
  },
});
