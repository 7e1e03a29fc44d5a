import { fireEvent, screen } from '@testing-library/react-native';

import { FixedTermService } from '@/services/FixedTermService';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { NewFixedTerm } from './NewFixedTerm';

const accountWith = (countableBalance: number, cbu: string) =>
  ({ cbu, currency: 'ARS', countableBalance }) as unknown as SavingAccount;

async function takeAll(accounts: SavingAccount[], cbu: string) {
  startStore();
  AppActions.setAccounts({ accounts });
  jest.spyOn(SavingAccountService, 'getBalances').mockResolvedValue(accounts);
  jest.spyOn(FixedTermService, 'pendings').mockResolvedValue([]);
  const { navigate } = await renderScreen(NewFixedTerm, { currency: 'ARS', cbu });
  await fireEvent.press(screen.getByText('Usar todo el dinero en cuenta'));
  await fireEvent.press(screen.getByTestId('NewFixedTerm.continue'));
  return navigate;
}

test('a deposit is paid from the chosen account, and not from the first one in its currency', async () => {
  const chosen = accountWith(7000, '2');
  const navigate = await takeAll([accountWith(5000, '1'), chosen], '2');
  const deposit = { account: chosen, amountInvestment: 7000, isSimulate: false };
  expect(navigate).toHaveBeenCalledWith('SelectFixedTermsDuration', expect.objectContaining(deposit));
});

test('an overdrawn account offers nothing for a deposit, and no amount below 0', async () => {
  await takeAll([accountWith(-50, '1')], '1');
  expect(screen.getByTestId('NewFixedTerm.amount')).toHaveDisplayValue('');
});
