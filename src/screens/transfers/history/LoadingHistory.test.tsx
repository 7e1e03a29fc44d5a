import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { PATIENCE_MS } from '@/utils/inTime';

import { LoadingHistory } from './LoadingHistory';

test('customers who retry as soon as they can still get an answer that takes a little longer', async () => {
  jest.useFakeTimers();
  const onRetry = jest.fn();
  await render(<LoadingHistory onRetry={onRetry} />);
  const retry = async () => {
    await act(() => jest.advanceTimersByTimeAsync(PATIENCE_MS));
    await fireEvent.press(screen.getByText('Reintentar'));
    expect(screen.getByTestId('LoadingHistory.loader')).toBeVisible();
  };
  await retry();
  expect(onRetry).not.toHaveBeenCalled(); // it would cancel the call
  await retry();
  expect(onRetry).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
