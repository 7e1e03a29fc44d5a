import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppActions, storedApp } from '@/store/appSlice';
import type { ErrorModalState } from '@/store/errorModals';
import { startStore } from '@/store/startStore';

import { RootBottomModal } from './RootBottomModal';

beforeEach(async () => {
  jest.useFakeTimers();
  const { current: store } = startStore();
  if (!store) throw new Error('There is no store.');
  await render(
    <Provider store={store}>
      <RootBottomModal />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

const showError = (record: Partial<ErrorModalState> = {}) =>
  act(() => AppActions.showError({ errorModal: { show: true, ...record } }));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('without texts or an action, a general error shows without a button', async () => {
  await showError({ title: 'Otro error' });
  await showError();
  expect(screen.getByText('¡Ocurrió un error!')).toBeVisible();
  expect(screen.getByText('Intentá de nuevo más tarde.')).toBeVisible();
  expect(screen.queryByTestId('RootBottomModal.button')).toBeNull();
});

test('an empty subtitle is not replaced by the default one', async () => {
  await showError({ title: 'Sin conexión', subtitle: '' });
  expect(screen.getByTestId('RootBottomModal.subtitleText')).toHaveTextContent('');
});

test('the sheet keeps its texts while it closes, and runs its action once, after the store has closed it', async () => {
  const shown: boolean[] = [];
  await showError({
    title: 'Sin saldo',
    onPressButton: () => shown.push(Boolean(storedApp().errorModal.show)),
  });
  const button = screen.getByRole('button', { name: 'Aceptar' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(shown).toEqual([false]);
  expect(screen.getByText('Sin saldo')).toBeTruthy();
  await pass(1000);
  expect(screen.queryByText('Sin saldo')).toBeNull();
});

test('two presses on the grab bar run the action once', async () => {
  const onPressButton = jest.fn();
  await showError({ onPressButton });
  const bar = screen.getByTestId('RootBottomModal.closeBar');
  await fireEvent.press(bar);
  await pass(100);
  await fireEvent.press(bar);
  await pass(1000);
  expect(onPressButton).toHaveBeenCalledTimes(1);
});
