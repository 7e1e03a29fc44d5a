import { act, renderHook } from '@testing-library/react-native';

import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { orderEnded } from '@/utils/bankNews';
import { noop } from '@/utils/noop';
import { page } from '@/utils/testing/page';

import { useLastMovements } from './useLastMovements';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['stay until the new ones come', { isUnsure: false }, []],
  ['are gone at once if its answer got lost, since they would deny it', { isUnsure: true }, undefined],
])('after an order the known movements %s', async (_, how, shown) => {
  jest
    .spyOn(SavingAccountService, 'getMovements')
    .mockResolvedValueOnce({ movements: [] } as never)
    .mockReturnValue(new Promise(noop));
  const { result } = await renderHook(() => useLastMovements({ token: '1' } as SavingAccount), {
    wrapper: page().wrapper,
  });
  expect(result.current.allMovements).toEqual([]);
  await act(async () => orderEnded(how));
  expect(result.current).toMatchObject({ loading: true });
  expect(result.current.allMovements).toEqual(shown);
});
