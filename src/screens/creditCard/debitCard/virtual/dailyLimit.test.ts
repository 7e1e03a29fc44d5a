import type { DebitCardLimit } from '@/services/DebitCardService.types';

import { dailyLimit } from './dailyLimit';

const cash: DebitCardLimit = { type: 'ATM_EXTRACTION', currency: 'ARS', amount: 90_000 };
const dollars: DebitCardLimit = { type: 'BUY', currency: 'USD', amount: 1_000 };

test.each([
  ['that of purchases in pesos', [cash, dollars, { type: 'BUY', currency: 'ARS', amount: 150_000 }], 150_000],
  ['that of cash if there is none for purchases in pesos', [dollars, cash], 90_000],
  ['undefined if there is no limit in pesos', [dollars], undefined],
] as const)('the daily limit is %s', (_, limits, amount) => {
  expect(dailyLimit(limits)).toBe(amount);
});
