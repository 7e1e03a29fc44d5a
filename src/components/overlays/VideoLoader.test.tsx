import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';

import { VideoLoader } from './VideoLoader';

afterEach(() => jest.useRealTimers());

test.each([
  // hidden after, stays visible for
  [100, 200],
  [2000, 0],
])('a loader that is hidden after %i ms stays for %i ms more', async (lowered, more) => {
  jest.useFakeTimers();
  const { current: store } = startStore();
  if (!store) throw new Error('There is no store.');
  await render(
    <Provider store={store}>
      <VideoLoader />
    </Provider>,
  );
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  const loader = () => screen.queryByRole('progressbar');

  await act(() => AppActions.showVideoLoader());
  await pass(lowered);
  expect(loader()).not.toBeNull();
  await act(() => AppActions.hideVideoLoader());
  expect(loader() !== null).toBe(more > 0);
  await pass(more);
  expect(loader()).toBeNull();
});
