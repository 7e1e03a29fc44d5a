import { screen, userEvent } from '@testing-library/react-native';

import { phoneSkips } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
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
  ['twice at first', '0', false, 'Podés saltear este paso hasta 2 veces.', 'Más tarde', '1'],
  ['once more the second time', '1', false, 'Podés saltear este paso sólo una vez más.', 'Más tarde', '2'],
  ['for a payment without being counted', '0', true, /este medio de pago/, 'Volver', null],
])('the validation of the phone number can be put off %s', async (_, skips, modo, text, later, count) => {
  await open(skips, modo);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await userEvent.press(screen.getByText(later));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(await stored()).toBe(count);
});

test.each([
  ['confirm the phone number', 40001234, 'Sí, es correcto', 'StepSelectCodeChannel'],
  ['enter a phone number if the bank knows none', 0, 'Ingresá tu número de teléfono', 'EnterSmsScreen'],
])('after two delays, the customer has to %s', async (_, number, answer, next) => {
  startStore();
  AppActions.setUserPhone({ userPhone: { countryCode: 54, areaCode: 11, number, prefix: '15' } });
  const navigation = await open('2');
  expect(screen.queryByText('Más tarde')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(onClose).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Validar ahora'));
  await userEvent.press(await screen.findByText(answer));
  expect(navigation.navigate).toHaveBeenCalledWith('GenericStack', expect.objectContaining({ screen: next }));
  expect(await stored()).toBeNull();
});
