import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';

import { VideoLoader } from './VideoLoader';

/** A modal is still drawn while it fades. */
const FADE = 330;

afterEach(() => jest.useRealTimers());

test.each([
  // lowered after, gone after
  [100, 300],
  [2000, 2000],
])('raised for %i ms it stays for %i', async (lowered, stays) => {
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
  await act(() => AppActions.hideVideoLoader());
  await pass(stays - lowered);
  await pass(FADE - 10);
  expect(loader()).not.toBeNull();
  await pass(20);
  expect(loader()).toBeNull();
});
