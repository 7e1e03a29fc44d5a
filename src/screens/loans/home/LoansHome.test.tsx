import { act, fireEvent, screen } from '@testing-library/react-native';

import { LoanService } from '@/services/LoanService';
import type { Loan, LoanList, LoanStatus } from '@/services/LoanService.types';
import { startStore } from '@/store/startStore';
import { orderEnded } from '@/utils/bankNews';
import { renderScreen } from '@/utils/testing/renderScreen';
import { dropWaits, timeout } from '@/utils/wait';

import { LoanMainScreen } from './LoanMainScreen';

const loan = {
  loanId: 1,
  module: 'MOBILE_LOANS',
  payedAmount: 500,
  totalAmount: 900,
  dues: [],
} as unknown as Loan;
const none: LoanList = { activeLoans: [], canceledLoans: [] };

afterEach(dropWaits); // the later looks for the lost order

test.each([
  [
    'the debt from before a payment',
    { ...none, activeLoans: [{ ...loan, payedAmount: 100 }] },
    'ASSIGNED',
    '$100,00',
  ],
  ['a new loan to customers who may just have taken one', none, 'UNASSIGNED', 'Solicitar préstamo personal'],
])(
  'while the loans can’t be loaded after a lost order, nobody is shown %s',
  async (_, loans, loanDataType, text) => {
    startStore();
    const loanStatus = { loanDataType } as LoanStatus;
    jest.spyOn(LoanService, 'getLoanData').mockResolvedValue(loanStatus);
    jest.spyOn(LoanService, 'getLoansDetail').mockResolvedValue(loan);
    const getLoans = jest.spyOn(LoanService, 'getLoans').mockRejectedValue(new Error('down'));
    await renderScreen(LoanMainScreen, { account: { account: '7' }, loans, loanStatus });
    await act(async () => {});
    expect(screen.getByText(text)).toBeVisible();

    await act(async () => orderEnded({ isUnsure: true }));
    expect(screen.queryByText(text)).toBeNull();
    getLoans.mockResolvedValue({ ...none, activeLoans: [loan] });
    const [retry] = screen.getAllByText('Reintentar'); // each tab has one
    await fireEvent.press(retry as NonNullable<typeof retry>);
    expect(await screen.findByText('$500,00')).toBeVisible();
  },
);

test('customers who retry at once still get their installments from a bank that takes twelve seconds', async () => {
  jest.useFakeTimers();
  startStore();
  const slowly = async <Answer,>(answer: Answer) => {
    await timeout(12_000);
    return answer;
  };
  const loans = { ...none, activeLoans: [loan] };
  const loanStatus = { loanDataType: 'ASSIGNED' } as LoanStatus;
  const dues = [{ dueNumber: 4, dueDate: '2026-01-09', amount: 100, status: 'PENDING' as const }];
  jest.spyOn(LoanService, 'getLoanData').mockResolvedValue(loanStatus);
  jest.spyOn(LoanService, 'getLoans').mockImplementation(() => slowly(loans));
  jest.spyOn(LoanService, 'getLoansDetail').mockImplementation(() => slowly({ ...loan, dues }));
  await renderScreen(LoanMainScreen, { account: { account: '7' }, loans, loanStatus });
  for (let second = 0; second < 40; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    const [retry] = screen.queryAllByText('Reintentar');
    if (retry) await fireEvent.press(retry);
  }
  expect(screen.getByText('Cuota 4')).toBeVisible();
  jest.useRealTimers();
});
