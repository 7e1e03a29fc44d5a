import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Clock, type ClockHandle } from './Clock';
import { StoriesSteps } from './StoriesSteps';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

describe('the wait for another code', () => {
  const clock = createRef<ClockHandle>();
  const onFinish = jest.fn();
  const start = (seconds?: number) => act(() => clock.current?.start(seconds));

  beforeEach(async () => {
    onFinish.mockClear();
    await render(<Clock ref={clock} onFinish={onFinish} />);
    expect(screen.getByText('50')).toBeVisible();
  });

  test('counts down to 0 and calls onFinish once', async () => {
    await start(3);
    for (const left of ['3', '2', '1']) {
      expect(screen.getByText(left)).toBeVisible();
      expect(onFinish).not.toHaveBeenCalled();
      await pass(1000);
    }
    await pass(3000);
    expect(screen.getByText('0')).toBeVisible();
    expect(onFinish).toHaveBeenCalledTimes(1);
  });

  test('restarts or stops without calling onFinish', async () => {
    await start(3);
    await pass(2000);
    await start(45);
    await pass(5000);
    expect(screen.getByText('40')).toBeVisible();
    await act(() => clock.current?.stop());
    await pass(60_000);
    expect(screen.getByText('0')).toBeVisible();
    expect(onFinish).not.toHaveBeenCalled();
  });

  test('goes on while the phone sleeps', async () => {
    await start(45);
    jest.setSystemTime(Date.now() + 30_000);
    await pass(1000);
    expect(screen.getByText('14')).toBeVisible();
  });
});

test('a story lasts five seconds, not counting a pause', async () => {
  const next = jest.fn();
  const story = (paused: boolean) => (
    <StoriesSteps steps={3} currentStep={1} pauseTimer={paused} onFinishStep={next} />
  );
  const { rerender } = await render(story(false));
  await pass(3000);
  await rerender(story(true));
  await pass(3000);
  await rerender(story(false));
  await pass(1950);
  expect(next).not.toHaveBeenCalled();
  await pass(100);
  expect(next).toHaveBeenCalledTimes(1);
});
