import { act, screen } from '@testing-library/react-native';

import { DollarMepService } from '@/services/DollarMepService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { DollarizeBanner } from './DollarizeBanner';

test('the dollars of customers without an account in pesos don’t pass for pesos', async () => {
  jest.spyOn(DollarMepService, 'getPurchase48Price').mockResolvedValue({ price: 1000 });
  startStore();
  AppActions.setAccounts({
    accounts: [{ currency: 'USD', countableBalance: 500 } as unknown as SavingAccount],
  });
  await renderScreen(DollarizeBanner);
  await act(async () => {});
  expect(screen.queryByText('ARS')).toBeNull();
});
