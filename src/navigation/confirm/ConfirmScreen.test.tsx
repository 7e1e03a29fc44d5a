import { act, fireEvent, screen } from '@testing-library/react-native';

import { SecurePhoneService } from '@/services/SecurePhoneService';
import { storedApp } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { ConfirmScreen } from './ConfirmScreen';
import type { ConfirmScreenData, ConfirmScreenParams } from './ConfirmScreen.types';

jest.mock('../HoldBack', () => ({ HoldBack: () => null }));

const errorModal = () => storedApp().errorModal;

beforeEach(() => {
  startStore();
});

const show = (dataScreen: ConfirmScreenData, params: Partial<ConfirmScreenParams> = {}) =>
  renderScreen(ConfirmScreen, { ...params, dataScreen });

async function confirm() {
  await fireEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
  await act(async () => undefined);
}

test.each([
  ['without a second factor', false, undefined],
  ['behind the second factor of a secure phone', true, null],
])('an operation that fails %s runs once, and an error replaces the loader', async (_, guarded, factor) => {
  jest.spyOn(SecurePhoneService, 'needsNoCode').mockResolvedValue(true);
  const operation = jest.fn().mockRejectedValue(new Error('refused'));
  await show({ onPressAsyncBtn: operation, withSecondFactor: guarded });
  await confirm();

  expect(operation).toHaveBeenCalledTimes(1);
  expect(operation.mock.calls[0][0]).toBe(factor);
  expect(errorModal()).toEqual({ show: true });
  expect(screen.queryByTestId('ContainerParent.loader')).toBeNull();
});

test('a second press while the operation runs sends nothing', async () => {
  jest.spyOn(performance, 'now').mockReturnValueOnce(0).mockReturnValue(10_000);
  const operation = jest.fn(() => new Promise(() => undefined));
  await show({ onPressAsyncBtn: operation });
  const button = screen.getByRole('button', { name: 'Confirmar' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(operation).toHaveBeenCalledTimes(1);
});

test('the loader before the second factor only appears if `isWanted` takes long', async () => {
  let tell: (isWanted: boolean) => void = () => undefined;
  const isWanted = () => new Promise<boolean>((resolve) => (tell = resolve));
  await show({ isWanted, withSecondFactor: true });
  await confirm();
  expect(screen.queryByTestId('ContainerParent.loader')).toBeNull();
  await screen.findByTestId('ContainerParent.loader');
  await act(async () => tell(false));
  expect(screen.queryByTestId('ContainerParent.loader')).toBeNull();
});

test('the button is disabled until the terms are accepted', async () => {
  await show({ termSwitch: true });
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeDisabled();
  await fireEvent.press(screen.getByTestId('ConfirmScreen.termAndCondCheckBox'));
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeEnabled();
});

test('rows without a title are left out, in a transfer those without a value too', async () => {
  const details = [undefined, { title: 'Importe', value: '$5,00' }, { value: 'nada' }, { title: 'Banco' }];
  await show({ details, isTransfer: true });
  expect(screen.getByText('$5,00')).toBeVisible();
  expect(screen.queryByText('nada')).toBeNull();
  expect(screen.queryByText('Banco')).toBeNull();
});

test('the caller’s footer can read and change the state that the operation receives', async () => {
  const operation = jest.fn().mockResolvedValue(undefined);
  await show({
    onPressAsyncBtn: operation,
    initialState: { disabled: true },
    renderFooter: (handle) => {
      if (handle.state.disabled)
        setTimeout(() => handle.setState({ disabled: false, reference: 'alquiler' }));
      return null;
    },
  });
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  await confirm();
  expect(operation.mock.calls[0][1]).toMatchObject({ reference: 'alquiler' });
});
