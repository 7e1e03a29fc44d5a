import { render, screen } from '@testing-library/react-native';

import type { Movement, SavingAccount } from '@/services/SavingAccountService.types';

import { LastMovementsList } from './LastMovementsList';

const account = { symbol: '$' } as SavingAccount;
const movement = (description: string, balance: number) =>
  ({ description, balance, reference: '', amount: -50, operationDate: '2026-01-31' }) as Movement;

test('movements without numbers each show once after a refresh, even if two left the same balance', async () => {
  const known = [movement('Café', 30), movement('Pan', 80), movement('Leche', 80)];
  const { rerender } = await render(<LastMovementsList allMovements={known} account={account} />);
  await rerender(<LastMovementsList allMovements={[movement('Queso', 10), ...known]} account={account} />);
  expect(screen.getAllByText(/Queso|Café|Pan|Leche/)).toHaveLength(4);
});
