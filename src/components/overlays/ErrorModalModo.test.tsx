import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppActions, storedApp } from '@/store/appSlice';
import type { ErrorModalModoState } from '@/store/errorModals';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { noop } from '@/utils/noop';

import { ErrorModalModo } from './ErrorModalModo';

async function show(record: Partial<ErrorModalModoState>) {
  const { current: store } = startStore();
  if (!store) throw new Error('There is no store.');
  await render(
    <Provider store={store}>
      <ErrorModalModo />
    </Provider>,
  );
  await act(() => AppActions.showErrorModo({ errorModalModo: { show: true, ...record } }));
  await screen.findByRole('button', { name: 'Volver al inicio' });
}

test.each([
  [{ errorCode: 'A_NEW_CODE', isPayment: true }, 'Tu pago no pudo ser realizado', 'Intentar con otro QR'],
  [{ errorCode: 'A_NEW_CODE' }, 'Algo salió mal', 'Reintentar'],
  [{ errorCode: 'EXPIRED_CARD' }, 'Tarjeta vencida', 'Intentar con otro medio de pago'],
  [{ title: 'Sin señal' }, 'Sin señal', 'Reintentar'],
])('%j reads "%s" and offers "%s"', async (record, title, way) => {
  await show({ ...record, onPressSecondButton: noop });
  expect(screen.getByText(title)).toBeVisible();
  expect(screen.getByRole('button', { name: way })).toBeVisible();
});

test('an error about a limit tells the amount that the bank has set', async () => {
  SessionStore.help.modo = { minLimitPayment: 100 };
  await show({ errorCode: 'MINIMUM_AMOUNT_ERROR' });
  expect(screen.getByText('El mínimo para un pago debe ser mayor o igual a $ 100,00')).toBeVisible();
});

test('the sheet closes before its action runs, and has one button for one action', async () => {
  const shown: (boolean | undefined)[] = [];
  await show({
    errorCode: 'QR_TIMEOUT',
    onPressFirstButton: () => shown.push(storedApp().errorModalModo.show),
  });
  expect(screen.queryByRole('button', { name: 'Intentar con otro QR' })).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Volver al inicio' }));
  await waitFor(() => expect(shown).toEqual([false]));
});
