import { act, screen } from '@testing-library/react-native';

import { FciService } from '@/services/FciService';
import type { FciTenure } from '@/services/FciService.types';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { orderEnded } from '@/utils/bankNews';
import { renderScreen } from '@/utils/testing/renderScreen';
import { dropWaits } from '@/utils/wait';

import { FciMyFundScreen } from './FciMyFundScreen';

jest.mock('@/services/flowStatus/whyClosed');

afterEach(dropWaits); // the later looks for the lost order

test('the money in a fund is unknown when it couldn’t be loaded after a lost order', async () => {
  const data = { specie: '14296', fciName: 'Renta', status: 'OK', totalAmount: 5000 };
  const tenures = { tenure: [data] } as unknown as FciTenure;
  startStore();
  AppActions.setTenure({ tenures });
  jest.mocked(whyClosed).mockResolvedValue(undefined);
  jest.spyOn(FciService, 'getTenure').mockRejectedValue(new Error('down'));
  await renderScreen(FciMyFundScreen, { data });
  expect(screen.getByText(/5\.000,00/)).toBeOnTheScreen();
  await act(async () => orderEnded({ isUnsure: true }));
  expect(screen.queryByText(/5\.000,00/)).toBeNull();
  expect(screen.getByTestId('FciMyFundScreen.withdraw')).toBeEnabled(); // the bank checks every order
});
