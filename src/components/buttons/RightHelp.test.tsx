import { act, fireEvent, render, screen } from '@testing-library/react-native';

import SessionStore from '@/store/SessionStore';

import { RightHelp } from './RightHelp';

test('the question mark opens the help text of its own page, nested or not', async () => {
  jest.useFakeTimers();
  SessionStore.help = { loans: 'Sobre los préstamos', fci: { minOperTime: 'Desde las 10' } };
  await render(
    <>
      <RightHelp fieldName="loans" testID="loans" />
      <RightHelp fieldName="fci.minOperTime" testID="fci" />
      <RightHelp fieldName="fci.nothing.here" testID="unknown" />
    </>,
  );
  await fireEvent.press(screen.getByTestId('fci'));
  expect(screen.getByText('Desde las 10')).toBeTruthy();
  expect(screen.queryByText('Sobre los préstamos')).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  await act(() => jest.advanceTimersByTime(1000));
  await fireEvent.press(screen.getByTestId('unknown'));
  expect(screen.getByRole('button', { name: 'Cerrar' })).toBeTruthy();
  jest.useRealTimers();
});
