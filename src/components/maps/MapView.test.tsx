import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { type Position, requestPermission, watchPosition } from '@/platform/location';
import { noop } from '@/utils/noop';

import { MapView } from './MapView';

jest.mock('@/platform/location', () => ({
  requestPermission: jest.fn(async () => true),
  watchPosition: jest.fn(),
}));

test('a map says that the location is off, and finds it once it is on', async () => {
  jest.mocked(watchPosition).mockImplementationOnce((_, onFailed) => {
    onFailed();
    return noop;
  });
  await render(<MapView start={{ latitude: -34.6, longitude: -58.4, zoom: 12 }} />);
  const button = await screen.findByRole('button', { name: 'Activar ubicación' });

  jest.mocked(watchPosition).mockImplementationOnce((listener) => {
    listener({ latitude: -34.5, longitude: -58.5 });
    return noop;
  });
  await fireEvent.press(button);
  expect(watchPosition).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('button', { name: 'Activar ubicación' })).toBeNull();
});

test('a map on a phone that never reports its location says so, and still finds it later', async () => {
  jest.useFakeTimers();
  let find = (_: Position) => {};
  jest.mocked(watchPosition).mockImplementationOnce((listener) => {
    find = listener;
    return noop;
  });
  await render(<MapView start={{ latitude: -34.6, longitude: -58.4, zoom: 12 }} />);
  await act(async () => jest.advanceTimersByTime(10_000));
  screen.getByRole('button', { name: 'Activar ubicación' });
  await act(async () => find({ latitude: -34.5, longitude: -58.5 }));
  expect(screen.queryByRole('button', { name: 'Activar ubicación' })).toBeNull();
  jest.useRealTimers();
});

test('a map shows Buenos Aires to customers who don’t answer whether it may know their location', async () => {
  jest.useFakeTimers();
  jest.mocked(requestPermission).mockReturnValueOnce(new Promise(noop));
  const onRest = jest.fn();
  await render(<MapView start={{ latitude: -40, longitude: -65, zoom: 4 }} onRest={onRest} />);
  await fireEvent(screen.getByLabelText('Mapa'), 'layout', {
    nativeEvent: { layout: { width: 390, height: 700 } },
  });
  await act(async () => jest.advanceTimersByTime(12_000));
  expect(onRest.mock.lastCall?.[0].latitude).toBeCloseTo(-34.6, 1);
  jest.useRealTimers();
});

test('a map that the customer has moved stays there when their location turns out to be unknown', async () => {
  let fail = noop;
  jest.mocked(watchPosition).mockImplementationOnce((_, onFailed) => {
    fail = onFailed;
    return noop;
  });
  const onRest = jest.fn();
  await render(<MapView start={{ latitude: -40, longitude: -65, zoom: 4 }} onRest={onRest} />);
  await fireEvent(screen.getByLabelText('Mapa'), 'layout', {
    nativeEvent: { layout: { width: 390, height: 700 } },
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Acercar' }));
  await waitFor(() => expect(onRest).toHaveBeenCalledTimes(2));

  await act(async () => fail());
  await screen.findByRole('button', { name: 'Activar ubicación' });
  await fireEvent.press(screen.getByRole('button', { name: 'Alejar' }));
  await waitFor(() => expect(onRest).toHaveBeenCalledTimes(3));
  expect(onRest.mock.lastCall?.[0].latitude).toBeCloseTo(-40);
});
