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
  amountToCancel: 900,
  dues: [due],
} as unknown as Loan;

/** Opens the page from the second of two accounts, and types an amount. */
async function pay(amount: string) {
  startStore();
  const account = accountWith(500, '2');
  const accounts = [accountWith(50, '1'), account];
  AppActions.setAccounts({ accounts });
  jest.spyOn(SavingAccountService, 'getBalances').mockResolvedValue(accounts);
  jest.spyOn(LoanService, 'getLoansDetail').mockResolvedValue(loan);
  const { navigate } = await renderScreen(OtherAmountScreen, { account, loan, due });
  await act(async () => {});
  await fireEvent.changeText(screen.getByTestId('OtherAmountScreen.amount'), amount);
  await fireEvent.press(screen.getByTestId('OtherAmountScreen.buttonContinue'));
  return navigate;
}

test('a payment is checked against the account that pays, and not against the first one', async () => {
  expect(await pay('80')).toHaveBeenCalledTimes(1);
});
