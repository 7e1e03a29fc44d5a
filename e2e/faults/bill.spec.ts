import { everyCallFails } from './everyCallFails.ts';
import { button, press, secondFactor } from './steps.ts';

everyCallFails('bill', {
  steps: [
    ...secondFactor,
    press('ConfirmPaymentScreen.buttonConfirm'),
    press('debtDetailItem-1002384417-1'),
    button('Servicios'),
  ],
  end: (page) => page.getByText('¡Pagaste!'),
  async held(ask) {
    const { results } = await ask('payment/history?page=1&pageSize=50');
    return results.filter(({ amount }: { amount: number }) => amount === 18_327.4);
  },
  needs: {
    'POST service-payments/login': 'opens the payment network',
    'POST service-payments/debts-details': 'lists the bills',
    'POST service-payments/banks_payments': 'is the order',
  },
});
