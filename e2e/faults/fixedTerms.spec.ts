import { openInvestments } from '../openInvestments.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, form, press, secondFactor, tick } from './steps.ts';

everyCallFails('fixed term', {
  begin: openInvestments,
  steps: [
    ...secondFactor,
    button('Confirmar'),
    tick('Acepto la declaración jurada'),
    press('TermRow.30'),
    ...form('NewFixedTerm.amount', '1234,50', 'NewFixedTerm.continue'),
    press('ARS'),
    press('FixedTermsPendingsScreen.new'),
    press('InvestmentsIntroModal.buttonContinue'),
    press('fixedTerm'),
  ],
  end: (page) => page.getByText('Creaste un plazo fijo'),
  held: async (ask) =>
    (await ask('fixed-term/history')).filter(({ amount }: { amount: number }) => amount === 1234.5),
  needs: {
    'GET fixed-term/multiple-simulation': 'tells the interest',
    'POST fixed-term': 'is the order',
  },
});
