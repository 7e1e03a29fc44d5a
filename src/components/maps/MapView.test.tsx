import { fireEvent, render, screen } from '@testing-library/react-native';

import { watchPosition } from '@/platform/location';
import { noop } from '@/utils/noop';

import { MapView } from './MapView';

jest.mock('@/platform/location', () => ({ requestPermission: async () => true, watchPosition: jest.fn() }));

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
