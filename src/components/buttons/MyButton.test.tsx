import { fireEvent, render, screen } from '@testing-library/react-native';

import { MyButton } from './MyButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [200, 1],
  [600, 2],
])('two presses %i ms apart count %i times', async (apart, times) => {
  const onPressButton = jest.fn();
  await render(<MyButton label="Continuar" onPressButton={onPressButton} />);
  const button = screen.getByRole('button', { name: 'Continuar' });
  await fireEvent.press(button);
  jest.advanceTimersByTime(apart);
  await fireEvent.press(button);
  expect(onPressButton).toHaveBeenCalledTimes(times);
});

test.each([{ disabled: true }, { disabled: 'Saldo insuficiente' }, { lightDisabled: true }])(
  'a button with %p ignores presses',
  async (off) => {
    const onPressButton = jest.fn();
    await render(<MyButton label="Continuar" onPressButton={onPressButton} {...off} />);
    await fireEvent.press(screen.getByRole('button', { disabled: true }));
    expect(onPressButton).not.toHaveBeenCalled();
  },
);
