import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { noop } from '@/utils/noop';

import { ErrorModalModo } from './ErrorModalModo';

jest.mock('./WalletErrorSheet', () => {
  throw new Error('There is no network to fetch it with');
});

test('if its code cannot be loaded, the general error sheet shows the same error and action', async () => {
  const { current: store } = startStore();
  if (!store) throw new Error('There is no store.');
  await render(
    <Provider store={store}>
      <ErrorModalModo />
    </Provider>,
  );
  const record = { show: true, title: 'Sin señal', onPressFirstButton: noop };
  await act(async () => AppActions.showErrorModo({ errorModalModo: record }));
  expect(store.getState().app).toMatchObject({
    errorModalModo: { show: false },
    errorModal: { show: true, title: 'Sin señal', onPressButton: noop },
  });
});
