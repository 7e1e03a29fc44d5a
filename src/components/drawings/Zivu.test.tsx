import { render, screen } from '@testing-library/react-native';

import { Colors } from '@/theme/Colors';

import { Zivu, type ZivuProps } from './Zivu';

test.each<[string, ZivuProps, number, string]>([
  ['has a default size and colour', { name: 'receipt' }, 18, Colors.warmGray],
  ['prefers its size to its width', { name: 'receipt', size: 24, width: 30, color: 'red' }, 24, 'red'],
  ['follows the style of its text', { name: 'receipt', style: { fontSize: 20, color: 'red' } }, 20, 'red'],
  ['prefers its stroke to its colour', { name: 'receipt', stroke: 'green', color: 'red' }, 18, 'green'],
  ['with a fixed colour keeps it', { name: 'doneCircle', color: 'red' }, 18, Colors.white],
  ['of the glyph set has size and colour, too', { name: 'chevron-right', size: 32, color: 'red' }, 32, 'red'],
])('a drawing %s', async (_, props, size, fill) => {
  await render(<Zivu {...props} testID="drawing" />);
  expect(screen.getByTestId('drawing').props).toMatchObject({ width: size, height: size, fill });
});

test('every bank has the same kind of badge', async () => {
  await render(<Zivu name="bancoGALICIA" size={42} testID="badge" />);
  expect(screen.getByTestId('badge', { includeHiddenElements: true })).toHaveStyle({ width: 42, height: 42 });
  expect(screen.getByText('GAL', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('a document that cannot be loaded keeps its space', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('no connection'));
  await render(<Zivu uri="https://logos.example/phone.svg" size={24} width={30} testID="drawing" />);
  expect(screen.getByTestId('drawing')).toHaveStyle({ width: 30, height: 24 });
});

test('draws nothing without a name', async () => {
  await render(<Zivu />);
  expect(screen.toJSON()).toBeNull();
});
