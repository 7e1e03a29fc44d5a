import { act, renderHook } from '@testing-library/react-native';

import { LoanService } from '@/services/LoanService';
import type { LoanBound, LoanSimulation } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { storedApp } from '@/store/appSlice';
import { startStore } from '@/store/startStore';

import { useLoanSimulation } from './useLoanSimulation';

const short: LoanBound = { allowDues: 6, minAmount: 100, maxAmount: 5000, operationType: 1 };
const long: LoanBound = { allowDues: 24, minAmount: 100, maxAmount: 9000, operationType: 2 };
const simulationOf = (amount: number) => ({ amount, dues: [] }) as unknown as LoanSimulation;
const simulate = jest.spyOn(LoanService, 'simulate');

async function open() {
  const { result } = await renderHook(() => useLoanSimulation({ account: '1' } as SavingAccount));
  await act(async () => undefined);
  return result;
}

beforeEach(() => {
  startStore();
  jest.spyOn(LoanService, 'getAvailableDestinations').mockResolvedValue([]);
  jest.spyOn(LoanService, 'getLoansBounds').mockResolvedValue([short, long]);
  simulate.mockImplementation(async (_account, _dues, amount) => simulationOf(amount));
});

test('the default is the maximum of the last terms, and other terms only lower an amount if needed', async () => {
  const hook = await open();
  expect(hook.current.simulated).toMatchObject({ amount: 9000, bound: long });
  await act(async () => hook.current.chooseBound(short));
  expect(hook.current.simulated).toMatchObject({ amount: 5000, bound: short });
  await act(async () => hook.current.chooseBound(long));
  expect(hook.current.simulated).toMatchObject({ amount: 5000, bound: long });
});

test('an empty offer is no failure', async () => {
  jest.spyOn(LoanService, 'getLoansBounds').mockResolvedValue([]);
  const hook = await open();
  expect(hook.current).toMatchObject({ hasNoOffer: true, loading: false });
  expect(storedApp().errorModal.show).toBe(false);
});

test('a late simulation of an earlier amount never replaces that of a later one', async () => {
  const hook = await open();
  const answers: ((simulation: LoanSimulation) => void)[] = [];
  simulate.mockImplementation(() => new Promise((answer) => void answers.push(answer)));
  await act(async () => hook.current.simulateAmount(1000));
  await act(async () => hook.current.simulateAmount(2000));
  await act(async () => answers[1]?.(simulationOf(2000)));
  await act(async () => answers[0]?.(simulationOf(1000)));
  expect(hook.current.simulated?.simulation.amount).toBe(2000);
  expect(hook.current.isCurrent).toBe(true);

  simulate.mockRejectedValue(new Error('no answer'));
  await act(async () => hook.current.simulateAmount(3000));
  expect(hook.current.simulated?.amount).toBe(2000);
  expect(hook.current.isCurrent).toBe(false);
});
