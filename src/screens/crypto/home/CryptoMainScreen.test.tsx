import { act, screen } from '@testing-library/react-native';

import { CryptoService } from '@/services/CryptoService';
import { FlowStatusService } from '@/services/FlowStatusService';
import { storedApp } from '@/store/appSlice';
import type { CryptoLimits } from '@/store/crypto';
import { startStore } from '@/store/startStore';
import { orderEnded } from '@/utils/bankNews';
import { renderScreen } from '@/utils/testing/renderScreen';

import { CryptoMainScreen } from './CryptoMainScreen';

test('a purchase of coins doesn’t seem refused because the page below can’t reload after it', async () => {
  startStore();
  jest.spyOn(FlowStatusService, 'isFlowEnabled').mockResolvedValue({ flowStatusType: 'ENABLED' });
  for (const list of ['getRates', 'getBalances', 'getVideos', 'getLearningData'] as const)
    jest.spyOn(CryptoService, list).mockResolvedValue([]);
  jest.spyOn(CryptoService, 'getLimits').mockResolvedValue({} as CryptoLimits);
  await renderScreen(CryptoMainScreen);

  for (const call of ['getRates', 'getBalances', 'getLimits'] as const)
    jest.spyOn(CryptoService, call).mockRejectedValue(new Error('down'));
  await act(async () => orderEnded({ isUnsure: false }));
  expect(screen.getByText('Reintentar')).toBeVisible();
  expect(storedApp().errorModal.show).toBe(false);
});
