import { render, screen } from '@testing-library/react-native';

import { PaymentStatusTitle } from './PaymentStatusTitle';

test.each([
  ['the bank gives it', '2026-05-31', 'Mes de Mayo'],
  ['it closed, if the bank writes its month in another form', '05/2026', 'Mes de Junio'],
])('a statement is named after the month in which %s', async (_, period, title) => {
  await render(<PaymentStatusTitle detail={{ period, lastFinishDate: '2026-06-02' }} look={{}} />);
  expect(screen.getByText(title)).toBeVisible();
});
