import { render, screen } from '@testing-library/react-native';

import { hideText } from './hideText';
import { TextView } from './TextView';

test.each([
  ['$ 1.234,56', '  ● ●●● ●●'],
  ['-$ 5,00', '-  ● ●●'],
  [1500, '●●●●'],
])('hides %s and keeps the places of its signs', (text, masked) => {
  expect(hideText(text)).toBe(masked);
});

test('every line begins at its first letter', async () => {
  await render(<TextView text={'Preguntas \n frecuentes'} testID="text" />);
  expect(screen.getByTestId('text').props.children).toBe('Preguntas \nfrecuentes');
});

test('larger letters get a higher line', async () => {
  await render(<TextView text="Hola" style={[{ fontSize: 32 }]} />);
  expect(screen.getByText('Hola')).toHaveStyle({ fontSize: 32, lineHeight: 40 });
});

test('nothing of a hidden amount can be read or heard', async () => {
  await render(
    <TextView hidden accessibilityLabel="Saldo 1234 pesos" testID="amount">
      {['Saldo ', 1234]}
    </TextView>,
  );
  expect(screen.getByTestId('amount')).toHaveTextContent('●●●●● ●●●●');
  expect(screen.getByTestId('amount')).toHaveAccessibleName('Oculto');
});

test.each([
  [{ bold: true, light: true }, 'Poppins-Bold'],
  [{ medium: true, semiBold: true }, 'Poppins-Medium'],
  [{ font: 'extraLight' } as const, 'Poppins-ExtraLight'],
])('%p is written in %s', async (weight, fontFamily) => {
  await render(<TextView {...weight} text="Hola" />);
  expect(screen.getByText('Hola')).toHaveStyle({ fontFamily });
});
