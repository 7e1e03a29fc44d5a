import { act, renderHook } from '@testing-library/react-native';

import SessionStore from '@/store/SessionStore';
import { page } from '@/utils/testing/page';

import { useInfoOnce } from './useInfoOnce';

test('the notice about transfers waits until its page has loaded and is in front, and opens once', async () => {
  SessionStore.help = { ...SessionStore.help, transfers: {} };
  const { wrapper, see } = page();
  const { result, rerender, unmount } = await renderHook(useInfoOnce, { wrapper, initialProps: false });
  await see(false); // the customer is quicker than the bank
  await rerender(true);
  expect(result.current.visible).toBe(false);
  await see(true);
  expect(result.current.visible).toBe(true);
  await act(async () => result.current.onClose());
  await unmount();
  const again = await renderHook(useInfoOnce, { wrapper, initialProps: true });
  expect(again.result.current.visible).toBe(false);
});
