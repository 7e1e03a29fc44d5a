import { act, fireEvent, screen } from '@testing-library/react-native';

import { FciService } from '@/services/FciService';
import type { FciFund, FciTenure } from '@/services/FciService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { orderEnded } from '@/utils/bankNews';
import { renderScreen } from '@/utils/testing/renderScreen';
import { dropWaits } from '@/utils/wait';

import { FciEnterAmountWithdrawScreen } from './FciEnterAmountWithdrawScreen';

const species = '14296';
const tenures = { tenure: [{ specie: species, status: 'OK', totalAmount: 5000 }] } as unknown as FciTenure;

afterEach(dropWaits); // the later looks for the lost order

test('money can be withdrawn after a lost order although the holdings can’t be loaded', async () => {
  startStore();
  AppActions.setFunds({ funds: [{ species, minAmount: 1000, fundStatus: 'OPEN' } as FciFund] });
  AppActions.setTenure({ tenures });
  jest.spyOn(FciService, 'getTenure').mockRejectedValue(new Error('down'));
  await renderScreen(FciEnterAmountWithdrawScreen, { data: { species } });
  await act(async () => orderEnded({ isUnsure: true }));
  await fireEvent.press(screen.getByText('Retirar todo'));
  expect(screen.getByText('100%')).toBeVisible();
  expect(screen.getByTestId('FciEnterAmountWithdrawScreen.continue')).toBeEnabled();
});
