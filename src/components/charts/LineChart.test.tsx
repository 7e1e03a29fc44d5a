import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { chartScale } from './chartScale';
import { LineChart } from './LineChart';

test.each([
  { values: [134_200, 627_978], ticks: [200_000, 400_000, 600_000] },
  { values: [0.1, 0.45], ticks: [0.1, 0.2, 0.3, 0.4] },
  { values: [-3, 5], ticks: [-2, 0, 2, 4] },
  { values: [1500, 1500], ticks: [1500] },
  { values: [], ticks: [] },
])('a chart of $values has round numbers beside it', ({ values, ticks }) => {
  expect(chartScale(values).ticks).toEqual(ticks);
});

const prices = [10, 30, 20].map((value, day) => ({ value, name: `Día ${day + 1}`, text: `$${value}` }));

function Prices() {
  const [selected, setSelected] = useState<number>();
  return (
    <LineChart
      accessibilityLabel="Precio"
      points={prices}
      selected={selected}
      onSelect={setSelected}
      writeTick={String}
    />
  );
}

test('a screen reader steps through the values from the latest one, and stops at the first', async () => {
  await render(<Prices />);
  const chart = screen.getByRole('adjustable', { name: 'Precio' });
  const heard = [];
  for (const actionName of ['decrement', 'decrement', 'decrement', 'decrement', 'increment']) {
    await fireEvent(chart, 'accessibilityAction', { nativeEvent: { actionName } });
    heard.push(chart.props['aria-valuetext'] ?? chart.props.accessibilityValue.text);
  }
  expect(heard).toEqual(['Día 3: $20', 'Día 2: $30', 'Día 1: $10', 'Día 1: $10', 'Día 2: $30']);
});
