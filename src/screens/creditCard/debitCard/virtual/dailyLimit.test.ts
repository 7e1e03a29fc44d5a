import type { DebitCardLimit } from '@/services/DebitCardService.types';

import { dailyLimit } from './dailyLimit';

const cash: DebitCardLimit = { type: 'ATM_EXTRACTION', currency: 'ARS', amount: 90_000 };
const dollars: DebitCardLimit = { type: 'BUY', currency: 'USD', amount: 1_000 };

test.each([
  ['purchases in pesos', [cash, dollars, { type: 'BUY', currency: 'ARS', amount: 150_000 }], 150_000],
  ['else cash', [dollars, cash], 90_000],
  ['nothing in pesos', [dollars], undefined],
] as const)('finds the daily limit: %s', (_, limits, amount) => {
  expect(dailyLimit(limits)).toBe(amount);
});
