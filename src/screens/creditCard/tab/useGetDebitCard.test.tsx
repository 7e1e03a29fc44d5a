import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { page } from '@/utils/testing/page';

import { useGetDebitCard } from './useGetDebitCard';

const card = (token: string, type: DebitCard['type'], status: DebitCard['status']) =>
  ({ token, type, status, limits: [] }) as unknown as DebitCard;
const old = card('old', 'PHYSICAL', 'ACTIVE');
const virtual = card('virtual', 'DIGITAL', 'ACTIVE');

test.each<[string, DebitCard[], string]>([
  ['shows though the bank still lists the one before', [old, card('new', 'PHYSICAL', 'INACTIVE')], 'new'],
  ['gives way once it is reported', [virtual, card('new', 'PHYSICAL', 'DENUNCIATE')], 'virtual'],
  ['gives way once the bank lists it no more', [virtual], 'virtual'],
])('a debit card that was just activated %s', async (_, listed, shown) => {
  jest.spyOn(DebitCardService, 'getCards').mockResolvedValue(listed);
  const store = startStore().current as NonNullable<ReturnType<typeof startStore>['current']>;
  AppActions.setActivatedDebitCard({ activatedDebitCard: card('new', 'PHYSICAL', 'ACTIVE') });
  const { wrapper: Page } = page();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <Page>{children}</Page>
    </Provider>
  );
  const { result } = await renderHook(() => useGetDebitCard({ account: '1' }), { wrapper });
  await act(async () => undefined);
  expect(result.current.debitCardHeader?.token).toBe(shown);
});
