import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';

import { MoneyInput, type MoneyInputHandle, type MoneyInputProps } from './MoneyInput';

const onChange = jest.fn();
const handle = createRef<MoneyInputHandle>();

function Owner({ value: start = 0, ...field }: Partial<MoneyInputProps>) {
  const [value, setValue] = useState(start);
  return (
    <MoneyInput
      {...field}
      ref={handle}
      value={value}
      onChange={(change) => {
        onChange(change);
        setValue(change.value);
      }}
      testID="amount"
    />
  );
}

/** Returns the drawn figures, which are hidden from screen readers. */
const figures = () =>
  screen
    .getAllByText(/./, { includeHiddenElements: true })
    .map(({ props }) => props.children)
    .join(' ');
const field = () => screen.getByTestId('amount');

/** Types at the end of what the field holds. */
async function type(keys: string) {
  for (const key of keys) await fireEvent.changeText(field(), field().props.value + key);
}

beforeEach(() => onChange.mockClear());

test('a typed amount is shown, reported and named for screen readers', async () => {
  await render(<Owner label="Monto a pagar" />);
  await type('1500,5');
  expect(figures()).toBe('$ 1.500,50');
  expect(onChange).toHaveBeenLastCalledWith({ value: 1500.5, maskedText: '$1.500,50' });
  expect(field()).toHaveProp('accessibilityLabel', 'Monto a pagar: 1.500,50 pesos');
});

test('half-typed cents stay while the parent passes back a whole amount', async () => {
  await render(<Owner />);
  await type('1,05');
  await fireEvent.changeText(field(), '1.0');
  await type('7');
  expect(onChange.mock.lastCall?.[0].value).toBe(1.07);
});

test('the initial amount is reported once, a change of `value` never', async () => {
  const { rerender } = await render(
    <MoneyInput value={0} initialValue={250} onChange={onChange} testID="amount" />,
  );
  expect(onChange.mock.calls).toEqual([[{ value: 250, maskedText: '$250,00' }]]);
  // 0.1 + 0.2 and the like have a tail of decimals that nobody typed.
  await rerender(<MoneyInput value={0.1 + 0.2} initialValue={250} onChange={onChange} testID="amount" />);
  expect(field()).toHaveProp('value', '0.3');
  await rerender(<MoneyInput value={Number.NaN} initialValue={250} onChange={onChange} testID="amount" />);
  expect(figures()).toBe('$ 0');
  expect(onChange).toHaveBeenCalledTimes(1);
});

test.each([
  ['500', 500],
  [',5', 1200.5],
  ['', 1200],
])('the first digit replaces a prefilled amount, cents do not: %j gives %s', async (keys, amount) => {
  await render(<Owner initialValue={1200} value={1200} />);
  await type(keys);
  expect(onChange.mock.lastCall?.[0].value).toBe(amount);
});

test('a second key replaces a prefilled amount, too, if the phone’s field still shows it', async () => {
  await render(<Owner initialValue={1200} value={1200} />);
  for (const reported of ['12005', '120050', '1200500']) await fireEvent.changeText(field(), reported);
  expect(onChange.mock.lastCall?.[0].value).toBe(500);
  await fireEvent.changeText(field(), '5005');
  expect(onChange.mock.lastCall?.[0].value).toBe(5005);
});

test.each([
  [1500, ['15007', '15007', '78'], 78],
  [1500, ['15007', '150078', '150078'], 78],
  [5, ['55', '55'], 55],
  [1, ['11', '11', '110', '1100'], 1100],
])(
  'over %d, a change reported twice counts once, but the same digit may be typed twice: %j',
  async (given, reports, amount) => {
    await render(<Owner initialValue={given} value={given} />);
    for (const reported of reports) await fireEvent.changeText(field(), reported);
    expect(onChange.mock.lastCall?.[0].value).toBe(amount);
  },
);

test('typed zeros are dropped when the field loses the focus', async () => {
  await render(<Owner />);
  await type('0,00');
  await fireEvent(field(), 'blur');
  await type('5');
  expect(onChange.mock.lastCall?.[0].value).toBe(5);
});

test('the parent can clear the field through its handle', async () => {
  await render(<Owner initialValue={80} />);
  expect(figures()).toBe('$ 80');
  await act(() => handle.current?.handleInputChange(''));
  expect(figures()).toBe('$ 0');
});
