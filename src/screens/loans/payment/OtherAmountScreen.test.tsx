import { act, fireEvent, screen } from '@testing-library/react-native';

import { LoanService } from '@/services/LoanService';
import type { Loan } from '@/services/LoanService.types';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { OtherAmountScreen } from './OtherAmountScreen';

const accountWith = (countableBalance: number, cbu: string) =>
  ({ cbu, currency: 'ARS', countableBalance }) as unknown as SavingAccount;
const due = { dueNumber: 1, dueDate: '2027-03-12', amount: 100, status: 'PENDING' } as const;
const loan = {
  loanId: 1,
  module: 'MOBILE_LOANS',
  payedAmount: 0,
  dues: [due],
} as unknown as Loan;
const REST = 1_234_567.89;

/** Opens the page from the second of two accounts, and types an amount. */
async function pay(amount: string, amountToCancel?: number) {
  startStore();
  const account = accountWith(2_000_000, '2');
  const accounts = [accountWith(50, '1'), account];
  AppActions.setAccounts({ accounts });
  jest.spyOn(SavingAccountService, 'getBalances').mockResolvedValue(accounts);
  jest.spyOn(LoanService, 'getLoansDetail').mockResolvedValue({ ...loan, amountToCancel } as Loan);
  const { navigate } = await renderScreen(OtherAmountScreen, { account, loan, due });
  await act(async () => {});
  await fireEvent.changeText(screen.getByTestId('OtherAmountScreen.amount'), amount);
  await fireEvent.press(screen.getByTestId('OtherAmountScreen.buttonContinue'));
  return navigate;
}

test.each([
  ['less than the next installment', '80', REST, true],
  ['more than the next installment, which changes the others,', '1234566,89', REST, false],
  ['more than the next installment of a loan whose rest is unknown', '200', undefined, false],
  ['the rest of the loan, down to the cent,', '1234567,89', REST, true],
])(
  'a payment of %s is checked against the account that pays, and explained if needed',
  async (_, amount, rest, isClear) => {
    const navigate = await pay(amount, rest);
    expect(navigate).toHaveBeenCalledTimes(isClear ? 1 : 0);
    expect(screen.queryByText(/^El monto excede/) !== null).toBe(!isClear);
  },
);
