import { act, screen } from '@testing-library/react-native';

import { FciService } from '@/services/FciService';
import type { FciFund } from '@/services/FciService.types';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { FciFundScreen } from './FciFundScreen';

const getFunds = jest.spyOn(FciService, 'getFunds');
const other = { species: '1', name: 'Otro', fundDetail: { composition: [] } } as unknown as FciFund;

test.each([
  ['can be loaded again if the list has failed', () => Promise.reject(new Error()), 1],
  ['can’t if the bank no longer lists it', () => Promise.resolve([other]), 0],
])('a fund %s', async (_, answer, links) => {
  startStore();
  getFunds.mockImplementation(answer);
  await renderScreen(FciFundScreen, { title: '', fciSpecie: '14296' });
  await act(async () => {});
  expect(screen.queryAllByText('Reintentar')).toHaveLength(links);
});
