import { renderHook } from '@testing-library/react-native';

import type { EnumLoanStatus } from '@/constants/EnumLoans';
import { LoanService } from '@/services/LoanService';
import type { Loan, LoanStatus } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { UserPhoneService } from '@/services/UserPhoneService';
import { storedApp } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { PATIENCE_MS } from '@/utils/inTime';

import { useOpenLoans } from './useOpenLoans';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

const account = { account: '0123456' } as SavingAccount;
const finished = { loanId: 1, module: 'MOBILE_LOANS', payedAmount: 10, totalAmount: 10 } as const;
const owed = { loanId: 2, module: 'MOBILE_LOANS', payedAmount: 0, totalAmount: 10 } as Loan;
const loans = jest.spyOn(LoanService, 'getLoans');
const status = jest.spyOn(LoanService, 'getLoanData');
const phone = jest.spyOn(UserPhoneService, 'phoneDetail');

async function open(of?: SavingAccount) {
  const { result } = await renderHook(() => useOpenLoans(of));
  const opened = result.current.openLoans();
  await jest.advanceTimersByTimeAsync(PATIENCE_MS);
  await opened;
  const [stack, target] = mockNavigate.mock.lastCall ?? [];
  return stack && `${stack} ${target.screen}`;
}

afterEach(() => jest.useRealTimers());
beforeEach(() => {
  jest.useFakeTimers();
  startStore();
  mockNavigate.mockReset();
  phone.mockResolvedValue({ countryCode: '54', areaCode: '11', number: '50123456', validated: true });
  loans.mockResolvedValue({ activeLoans: [], canceledLoans: [] });
  status.mockResolvedValue({ loanDataType: 'UNASSIGNED' } as LoanStatus);
});

test.each([
  ['a customer with a refinancing offer sees it first', 'REFINANCING', [finished], 'RefinancingOfferScreen'],
  ['a customer with a loan sees the page of their loans', 'ASSIGNED', [], 'LoanMainScreen'],
  ['a customer who has paid off their loans sees that page, too', 'UNASSIGNED', [finished], 'LoanMainScreen'],
  ['a customer who never had a loan sees the introduction to loans', 'UNASSIGNED', [], 'LoansInfoScreen'],
] as const)('%s', async (_, loanDataType, canceledLoans, screen) => {
  loans.mockResolvedValue({ activeLoans: [], canceledLoans: [...canceledLoans] });
  status.mockResolvedValue({ loanDataType } as LoanStatus);
  expect(await open(account)).toBe(`LoansStack ${screen}`);
  expect(storedApp().spinnerModal.show).toBe(false);
});

const fails = () => Promise.reject(new Error('no answer'));
const hangs = () => new Promise<never>(() => {});
const says = (loanDataType: EnumLoanStatus) => async () => ({ loanDataType }) as LoanStatus;

test.each([
  ['the status fails', fails, undefined],
  ['the status never comes', hangs, undefined],
  ['the bank counts the loan as none', says('UNASSIGNED'), undefined],
  ['the phone fails', says('ASSIGNED'), fails],
  ['the phone that a refinancing needs never comes', says('REFINANCING'), hangs],
])('a customer who owes a loan sees it, though %s', async (_, askStatus, askPhone) => {
  loans.mockResolvedValue({ activeLoans: [owed], canceledLoans: [] });
  status.mockImplementation(askStatus);
  if (askPhone) phone.mockImplementation(askPhone);
  expect(await open(account)).toBe('LoansStack LoanMainScreen');
});

test.each([loans, status])('no page opens if the loans or the debt can’t be loaded', async (unknown) => {
  unknown.mockRejectedValue(new Error('no answer'));
  expect(await open(account)).toBeUndefined();
  expect(storedApp().errorModal.show).toBe(true);
  expect(storedApp().spinnerModal.show).toBe(false);
});

test('no page opens if the customer’s phone number can’t be loaded', async () => {
  phone.mockRejectedValue(new Error('no answer'));
  expect(await open(account)).toBeUndefined();
  expect(storedApp().errorModal).toEqual({ show: true, title: 'Ocurrio un error validando tu teléfono' });
  expect(storedApp().spinnerModal.show).toBe(false);
});
