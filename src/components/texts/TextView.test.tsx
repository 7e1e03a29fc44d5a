import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { hideText } from './hideText';
import { TextView } from './TextView';

test.each([
  ['$ 1.234,56', '  ● ●●● ●●'],
  ['-$ 5,00', '-  ● ●●'],
  [1500, '●●●●'],
])('hides %s but keeps its length and its gaps', (text, masked) => {
  expect(hideText(text)).toBe(masked);
});

test('lines have no spaces before their first letter', async () => {
  await render(<TextView text={'Preguntas \n frecuentes'} testID="text" />);
  expect(screen.getByTestId('text').props.children).toBe('Preguntas \nfrecuentes');
});

test('on a narrow phone, sentences wrap by themselves, while labels and lists keep their line breaks', async () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 320, height: 568, scale: 2, fontScale: 1 });
  const linesOf = async (text: string, size?: number) => {
    await render(<TextView text={text} size={size} testID="text" />);
    return screen.getByTestId('text').props.children;
  };
  expect(await linesOf('Si te robaron el celular, podés \ndenunciar tu tarjeta. \nTe daremos otra.')).toBe(
    'Si te robaron el celular, podés denunciar tu tarjeta. \nTe daremos otra.',
  );
  expect(await linesOf('No pudimos cargar las cotizaciones. Tocá \n“Actualizar”.')).toBe(
    'No pudimos cargar las cotizaciones. Tocá “Actualizar”.',
  );
  expect(await linesOf('Preguntas\nfrecuentes')).toBe('Preguntas\nfrecuentes');
  expect(await linesOf('Ingresá tu número\nde teléfono', 32)).toBe('Ingresá tu número de teléfono');
  expect(await linesOf('¿Dónde querés recibir tu \n Tarjeta de Débito?')).toBe(
    '¿Dónde querés recibir tu Tarjeta de Débito?',
  );
  const list = 'Vas a necesitar:\nfotos de tu DNI\nrecibo de sueldo\nfactura de un servicio';
  expect(await linesOf(list)).toBe(list);
  jest.restoreAllMocks();
});

test('a larger font size gets a higher line', async () => {
  await render(<TextView text="Hola" style={[{ fontSize: 32 }]} />);
  expect(screen.getByText('Hola')).toHaveStyle({ fontSize: 32, lineHeight: 40 });
});

test('a hidden amount can be neither read nor heard', async () => {
  await render(
    <TextView hidden accessibilityLabel="Saldo 1234 pesos" testID="amount">
      {['Saldo ', 1234]}
    </TextView>,
  );
  expect(screen.getByTestId('amount')).toHaveTextContent('●●●●● ●●●●');
  expect(screen.getByTestId('amount')).toHaveAccessibleName('Oculto');
});

test.each([
  ['-$ 1.234,56', 'menos $ 1.234,56'],
  ['ARS ●●●●', 'ARS Oculto'],
  ['-●●●● hoy', 'menos Oculto hoy'],
  ['11-4455-6677', undefined],
  ['- uno', undefined],
])('screen readers say %s as %s', async (text, words) => {
  await render(<TextView text={text} />);
  expect(screen.getByText(text).props.accessibilityLabel).toBe(words);
});

test.each([
  [{ bold: true, light: true }, 'Poppins-Bold'],
  [{ medium: true, semiBold: true }, 'Poppins-Medium'],
  [{ font: 'extraLight' } as const, 'Poppins-ExtraLight'],
])('%p is written in %s', async (weight, fontFamily) => {
  await render(<TextView {...weight} text="Hola" />);
  expect(screen.getByText('Hola')).toHaveStyle({ fontFamily });
});
