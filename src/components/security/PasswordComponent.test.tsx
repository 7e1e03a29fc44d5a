import { render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PasswordComponent } from './PasswordComponent';

const RULES = [
  'Entre 8 y 20 caracteres',
  'Al menos una mayúscula y una minúscula',
  'Al menos un número',
  'No debe contener datos del usuario',
];
const type = (name: 'InputNewPass' | 'InputConfirmPass', text: string) =>
  userEvent.type(screen.getByTestId(`PasswordComponent.${name}`), text);
const send = () => screen.getByRole('button', { name: 'Confirmar contraseña' });

test.each([
  ['Clave1234', '1111'],
  [' Clave1234 ', '1111'], // the login takes no blanks either
  ['abcdefgh', '1001'],
  ['Abcdefgh', '1001'],
  ['Clave12', '0111'],
  ['Clave1234567890123456', '0111'],
  ['xJULIETAx1', '1110'],
])('the password "%s" meets the rules with a 1 (%s); only 1111 is accepted', async (password, kept) => {
  const onPress = jest.fn();
  await render(<PasswordComponent username="julieta" onPress={onPress} />, { wrapper: SafeAreaProvider });
  await type('InputNewPass', password);
  const ticks = RULES.map((name) => Number(screen.getByRole('checkbox', { name }).props['aria-checked']));
  expect(ticks.join('')).toBe(kept);
  expect(screen.getByText('Las contraseñas no coinciden')).toBeOnTheScreen();
  expect(screen.getAllByPlaceholderText('Las contraseñas no coinciden')).toHaveLength(2);
  expect(send()).toBeDisabled();

  await type('InputConfirmPass', password);
  expect(screen.queryByText('Las contraseñas no coinciden')).toBeNull();
  await userEvent.press(send());
  expect(onPress.mock.calls).toEqual(kept === '1111' ? [[password.trim(), password.trim()]] : []);
});
