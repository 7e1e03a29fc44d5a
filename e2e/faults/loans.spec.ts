import type { LoanDue } from '../../src/services/LoanService.types.ts';
import { logIn } from '../logIn.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, newestCode, press, tick, write } from './steps.ts';

const loans = button('Préstamos');

everyCallFails('loan', {
  steps: [
    press('LoanSmsValidationScreen.buttonContinue'),
    write('CodeVerificator.input', (bank) => newestCode(bank, 'SMS')),
    press('LoanEmailValidationScreen.buttonContinue'),
    write('SecondFactorModal.input', (bank) => newestCode(bank)),
    press('LoanBottomModal.buttonContinue'),
    press('LoanConfirmScreen.buttonContinue'),
    tick('Aceptar Términos y Condiciones'),
    button('Viaje'),
    press('LoanCreateScreen.buttonContinue'),
    press('LoansInfoScreen.simulate'),
    loans,
  ],
  end: (page) => page.getByText('Solicitaste un préstamo personal'),
  held: async (ask) => (await ask('loan?accountNumber=0123456')).activeLoans,
  needs: {
    'GET loan': 'tells what the customer may borrow',
    'GET loan/bounds': 'tells the limits',
    'GET loan/destinations': 'lists the purposes, of which one must be chosen',
    'GET loan/simulate': 'tells the installments',
    'GET loan/user-metadata': 'tells whether there is an offer',
    'GET user/phone': 'tells where to send the SMS',
    'POST second-factor': 'checks the code of the e-mail',
    'POST second-factor/phone-validation/start': 'sends the SMS',
    'POST second-factor/phone-validation/finish': 'checks its code',
    'POST loan': 'is the order',
  },
});

everyCallFails('loan paid ahead', {
  async begin(page) {
    await page.goto('/');
    await logIn(page, 'prestamo');
  },
  steps: [
    press('SecondFactorModal.confirmButton'),
    write('SecondFactorModal.input', (bank) => bank.code('EMAIL', 'prestamo')),
    button('Enviar código'),
    button('Confirmar'),
    press('LoanPaymentScreen.buttonPayPartial'),
    press('AdvancePaymentModal.buttonPay'),
    press('LoanMainScreen.buttonAdvancePayment'),
    loans,
  ],
  end: (page) => page.getByText('El adelanto de pago se realizó con éxito'),
  // The first three installments were paid before.
  held: async (ask) =>
    (await ask('loan/700101')).dues.slice(3).filter(({ status }: LoanDue) => status === 'PAID'),
  needs: {
    'GET loan': 'tells which loan it is',
    'GET loan/700101': 'lists its installments',
    'POST loan/pay': 'is the order',
  },
});
