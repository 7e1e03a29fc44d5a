import { act, screen } from '@testing-library/react-native';

import { FlowStatusService } from '@/services/FlowStatusService';
import { LoanService } from '@/services/LoanService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { PATIENCE_MS } from '@/utils/inTime';
import { renderScreen } from '@/utils/testing/renderScreen';

import { LoanWidget } from './LoanWidget';

afterEach(() => jest.useRealTimers());

test('customers reach the loans, though the bank doesn’t say whether they owe one', async () => {
  jest.useFakeTimers();
  startStore();
  AppActions.setAccounts({ accounts: [{ cbu: '1', currency: 'ARS' } as SavingAccount] });
  jest.spyOn(FlowStatusService, 'isFlowEnabled').mockResolvedValue({ flowStatusType: 'ENABLED' });
  jest.spyOn(LoanService, 'getLoans').mockResolvedValue({ activeLoans: [], canceledLoans: [] });
  jest.spyOn(LoanService, 'getLoanData').mockReturnValue(new Promise(() => {}));
  await renderScreen(LoanWidget, undefined);
  expect(screen.queryByTestId('LoanWidget')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(PATIENCE_MS));
  expect(screen.getByTestId('LoanWidget')).toBeOnTheScreen();
});
