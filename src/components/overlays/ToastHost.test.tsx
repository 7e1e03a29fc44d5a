import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { toastHost } from '@/platform/toastHost';

import { ToastHost } from './ToastHost';

const show = (text: string, long?: boolean) => act(async () => toastHost.current?.show(text, long));
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a notice replaces the last one and stays for its full time', async () => {
  await render(<ToastHost />);
  await show('Copiado!');
  await wait(1500);
  await show('Pago pausado exitosamente.', true);
  expect(screen.queryByText('Copiado!')).toBeNull();
  await wait(3000);
  expect(screen.getByText('Pago pausado exitosamente.')).toBeOnTheScreen();
  await wait(1000);
  expect(screen.queryByText('Pago pausado exitosamente.')).toBeNull();
});

test('a press on a notice does not close it', async () => {
  await render(<ToastHost />);
  await show('Copiado!');
  await fireEvent.press(screen.getByText('Copiado!'));
  expect(screen.getByText('Copiado!')).toBeOnTheScreen();
});
