import { act, render, screen } from '@testing-library/react-native';

import { type NetworkState, onNetworkChange } from '@/platform/network';

import { NetworkInfo } from './NetworkInfo';

jest.mock('@/platform/network', () => ({
  getNetworkState: async () => ({ isConnected: true }),
  onNetworkChange: jest.fn(() => () => {}),
}));

const OFFLINE = 'Revisá tu conexión para seguir operando';
const BACK = 'Conexión reestablecida';

test('the notice of a lost connection stays, that of a restored one leaves after three seconds', async () => {
  jest.useFakeTimers();
  await render(<NetworkInfo />);
  const [tell = () => {}] = jest.mocked(onNetworkChange).mock.calls[0] ?? [];
  const change = (state: NetworkState) => act(() => tell(state));
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  await change({ isConnected: true });
  expect(screen.queryByText(BACK)).toBeNull();
  await change({ isConnected: false });
  await pass(60_000);
  expect(screen.getByText(OFFLINE)).toBeVisible();
  await change({ isConnected: true });
  await pass(2000);
  expect(screen.getByText(BACK)).toBeVisible();
  await change({ isConnected: false });
  await pass(2000);
  expect(screen.getByText(OFFLINE)).toBeVisible();
  await change({ isConnected: true });
  await pass(3000);
  expect(screen.queryByText(BACK)).toBeNull();
  jest.useRealTimers();
});
