import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { noop } from '@/utils/noop';

import { BottomModal } from './BottomModal';
import { BottomModalMultiple } from './BottomModalMultiple';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const pressBar = () => fireEvent.press(screen.getByTestId('bottomModalMultiple.closeBar'));
/** The phone's Back, as the modal that is open hears it. */
function pressBack(text: string) {
  let host = screen.getByText(text);
  while (!host.props.onRequestClose && host.parent) host = host.parent;
  return fireEvent(host, 'requestClose');
}

test('a sheet leaves first, and tells its owner once, however often it was asked to close', async () => {
  const onClose = jest.fn();
  await render(
    <BottomModalMultiple visible onClose={onClose}>
      <Text>Detalle</Text>
    </BottomModalMultiple>,
  );
  await pressBar();
  await pass(100);
  await pressBar();
  await pressBack('Detalle');
  expect(onClose).not.toHaveBeenCalled();
  await pass(1000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

/** Opens the second sheet in the moment in which the first has closed. */
function Owner() {
  const [step, setStep] = useState('Primero');
  return (
    <BottomModalMultiple visible={step !== ''} onClose={() => setStep('Segundo')}>
      <Text>{step}</Text>
    </BottomModalMultiple>
  );
}

test('a sheet that closes in favour of the next one shows it', async () => {
  await render(<Owner />);
  await pressBar();
  await pass(1000);
  expect(screen.getByText('Segundo')).toBeVisible();
  await pressBar();
  await pass(100);
  expect(screen.getByText('Segundo')).toBeTruthy();
});

test('a sheet that its owner forgets to hide stays away', async () => {
  await render(
    <BottomModalMultiple visible onClose={noop}>
      <Text>Detalle</Text>
    </BottomModalMultiple>,
  );
  await pressBar();
  await pass(1000);
  expect(screen.queryByText('Detalle')).toBeNull();
});

test('a second tap on what opened a sheet leaves it open', async () => {
  const onClose = jest.fn();
  await render(
    <BottomModal visible onClose={onClose}>
      <Text>Detalle</Text>
    </BottomModal>,
  );
  const [veil] = screen.getAllByTestId('veil', { includeHiddenElements: true });
  if (!veil) throw new Error('There is no veil');
  await fireEvent.press(veil);
  expect(onClose).not.toHaveBeenCalled();
  await pass(400);
  await fireEvent.press(veil);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a sheet opened again while it leaves stays open', async () => {
  const onClose = jest.fn();
  const sheet = (visible: boolean) => (
    <BottomModalMultiple visible={visible} onClose={onClose}>
      <Text>Detalle</Text>
    </BottomModalMultiple>
  );
  await render(sheet(true));
  await pressBar();
  await screen.rerender(sheet(false));
  await pass(100);
  await screen.rerender(sheet(true));
  await pass(1000);
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.getByText('Detalle')).toBeVisible();
});

test('what leaves stays drawn, and can no longer be asked to close', async () => {
  const onClose = jest.fn();
  const sheet = (name?: string) => (
    <BottomModal visible={name !== undefined} onClose={onClose}>
      <Text>{name}</Text>
    </BottomModal>
  );
  await render(sheet('Ana'));
  await screen.rerender(sheet());
  await pass(100);
  expect(screen.getByText('Ana')).toBeTruthy();
  await pressBack('Ana');
  await pass(1000);
  expect(screen.queryByText('Ana')).toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});
