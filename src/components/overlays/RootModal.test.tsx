import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ask } from '@/utils/ask';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

import { RootModal } from './RootModal';

type Show = NonNullable<typeof Message.current>['show'];

beforeEach(async () => {
  jest.useFakeTimers();
  await render(<RootModal />);
});
afterEach(() => jest.useRealTimers());

const show = (...alert: Parameters<Show>) => act(() => Message.current?.show(...alert));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const gone = () => act(() => jest.advanceTimersByTime(1000));

test.each([undefined, noop])('without an action, the only button dismisses the alert', async (onPress) => {
  const onClose = jest.fn();
  await show('Error', 'Texto', onClose, onPress);
  expect(screen.queryByRole('button', { name: 'Cancelar' })).toBeNull();
  await press('Aceptar');
  await gone();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Error')).toBeNull();
});

test.each([
  ['Eliminar', { closed: 0, pressed: 1 }],
  ['Cancelar', { closed: 1, pressed: 0 }],
])('with an action, %s runs only its own callback', async (button, { closed, pressed }) => {
  const onClose = jest.fn();
  const onPress = jest.fn();
  await show('¿Eliminar?', 'No hay vuelta atrás.', onClose, onPress, false, 'Eliminar');
  await press(button);
  await gone();
  expect(onClose).toHaveBeenCalledTimes(closed);
  expect(onPress).toHaveBeenCalledTimes(pressed);
  expect(screen.queryByText('¿Eliminar?')).toBeNull();
});

test('a second alert replaces the first one, whose callbacks never run', async () => {
  const first = jest.fn();
  const second = jest.fn();
  await show('Primera', '', first, first);
  await show('Segunda', '', second);
  expect(screen.queryByText('Primera')).toBeNull();
  await press('Aceptar');
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test('close hides the alert and runs no callback', async () => {
  const callback = jest.fn();
  await show('Sesión vencida', '', callback, callback, true);
  await act(() => Message.current?.close());
  await gone();
  expect(screen.queryByText('Sesión vencida')).toBeNull();
  expect(callback).not.toHaveBeenCalled();
});

test.each([
  ['is answered with true by the button that agrees', true, () => press('Pagar')],
  ['is answered with false by the button that cancels', false, () => press('Cancelar')],
  ['is answered with false when its alert is closed', false, () => act(() => Message.current?.close())],
  ['is answered with false when another alert replaces it', false, () => show('Otra', '')],
])('a question %s', async (_, expected, happen) => {
  let answer: Promise<boolean> | undefined;
  await act(async () => {
    answer = ask({ title: '¿Pagás?', yes: 'Pagar' });
  });
  await happen();
  await gone();
  expect(await answer).toBe(expected);
});
