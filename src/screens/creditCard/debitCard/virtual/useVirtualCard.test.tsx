import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { startStore } from '@/store/startStore';
import { orderEnded } from '@/utils/bankNews';
import { page } from '@/utils/testing/page';

import { useVirtualCard } from './useVirtualCard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const card = (token: string, status: DebitCard['status']) =>
  ({ token, status, type: 'DIGITAL', limits: [] }) as unknown as DebitCard;

test('after a report, the page never shows an older card, and finds the new one and its late security code', async () => {
  let listed = [card('old', 'DISABLED'), card('lost', 'ACTIVE')];
  let cvv2 = '';
  jest.spyOn(DebitCardService, 'getCards').mockImplementation(async () => listed);
  jest.spyOn(DebitCardService, 'getDebitDetail').mockImplementation(async () => ({ cvv2 }) as never);
  jest.spyOn(DebitCardService, 'changeStatus').mockImplementation(async () => {
    listed = [card('old', 'DISABLED'), card('lost', 'DENUNCIATE')];
    orderEnded({ isUnsure: false });
  });
  const store = startStore().current as NonNullable<ReturnType<typeof startStore>['current']>;
  const { wrapper: Page } = page();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <Page>{children}</Page>
    </Provider>
  );
  const { result } = await renderHook(() => useVirtualCard(card('lost', 'ACTIVE'), jest.fn()), { wrapper });
  await act(() => result.current.report());
  expect(result.current.card).toBeUndefined();
  expect(result.current.retry).toBeDefined();

  listed = [...listed, card('new', 'ACTIVE')];
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.card).toMatchObject({ token: 'new', cvv2: '' });
  cvv2 = '123';
  await act(() => jest.advanceTimersByTimeAsync(80_000));
  expect(result.current.card).toMatchObject({ token: 'new', cvv2: '123' });
});
