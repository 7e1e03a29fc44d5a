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
/** Presses the phone's back button while a modal with this text is open. */
function pressBack(text: string) {
  let host = screen.getByText(text);
  while (!host.props.onRequestClose && host.parent) host = host.parent;
  return fireEvent(host, 'requestClose');
}

test('a sheet first leaves and then calls onClose, once for several presses', async () => {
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

/** Shows a second sheet as soon as the first has closed. */
function Owner() {
  const [step, setStep] = useState('Primero');
  return (
    <BottomModalMultiple visible={step !== ''} onClose={() => setStep('Segundo')}>
      <Text>{step}</Text>
    </BottomModalMultiple>
  );
}

test('a sheet shows again with the content that onClose gives it', async () => {
  await render(<Owner />);
  await pressBar();
  await pass(1000);
  expect(screen.getByText('Segundo')).toBeVisible();
  await pressBar();
  await pass(100);
  expect(screen.getByText('Segundo')).toBeTruthy();
});

test('a sheet stays closed even if its parent does not hide it', async () => {
  await render(
    <BottomModalMultiple visible onClose={noop}>
      <Text>Detalle</Text>
    </BottomModalMultiple>,
  );
  await pressBar();
  await pass(1000);
  expect(screen.queryByText('Detalle')).toBeNull();
});

test('the second tap of a double tap does not close the sheet that the first one opened', async () => {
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

test('a sheet that is opened again while it closes stays open', async () => {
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

test('a closing sheet keeps its content and ignores the back button', async () => {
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
