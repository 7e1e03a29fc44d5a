import { screen, userEvent } from '@testing-library/react-native';

import { phoneSkips } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { VerifyPhoneModal } from './VerifyPhoneModal';

const onClose = jest.fn();
const stored = () => storage.getItem(phoneSkips('30111222'));

beforeEach(async () => {
  SessionStore.user.dni = '30111222';
  await storage.removeItem(phoneSkips('30111222'));
  onClose.mockClear();
});

const open = (skips: string, validationModo = false) =>
  renderScreen(() => <VerifyPhoneModal visible {...{ skips, validationModo, onClose }} />);

test.each([
  ['twice', '0', false, 'Podés saltear este paso hasta 2 veces.', 'Más tarde', '1'],
  ['once more', '1', false, 'Podés saltear este paso sólo una vez más.', 'Más tarde', '2'],
  ['for a payment, uncounted', '0', true, /este medio de pago/, 'Volver', null],
])('the validation can be put off %s', async (_, skips, modo, text, later, count) => {
  await open(skips, modo);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await userEvent.press(screen.getByText(later));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(await stored()).toBe(count);
});

test('after that only an answer leads on', async () => {
  const navigation = await open('2');
  expect(screen.queryByText('Más tarde')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(onClose).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Validar ahora'));
  await userEvent.press(await screen.findByText('Sí, es correcto'));
  expect(navigation.navigate).toHaveBeenCalledWith(
    'GenericStack',
    expect.objectContaining({ screen: 'StepSelectCodeChannel' }),
  );
  expect(await stored()).toBeNull();
});
