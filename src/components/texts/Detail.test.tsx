import { fireEvent, render, screen } from '@testing-library/react-native';

import { Detail } from './Detail';

test('onPress is called once per touch, and also when a screen reader presses without one', async () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  await render(<Detail label="Alias" value="cliente.demo" onPress={onPress} />);
  const row = screen.getByRole('button', { name: 'Alias: cliente.demo' });

  await fireEvent(row, 'pressIn');
  expect(onPress.mock.calls).toEqual([['cliente.demo']]);
  await fireEvent(row, 'pressOut');
  await fireEvent.press(row);
  expect(onPress).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(1000);
  await fireEvent.press(row);
  expect(onPress).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
