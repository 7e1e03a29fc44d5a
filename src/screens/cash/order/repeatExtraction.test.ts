import { CashExtractionService } from '@/services/CashExtractionService';
import type { Extraction } from '@/services/CashExtractionService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { startStore } from '@/store/startStore';
import { PATIENCE_MS } from '@/utils/inTime';

import { repeatExtraction } from './repeatExtraction';

const account = { currency: 'ARS', countableBalance: 90_000 } as SavingAccount;
const past = { amount: 80_000, extractionContact: {} } as Extraction;
const never = new Promise<never>(() => undefined);

test.each([
  ['is checked only by the bank while its limits don’t come', () => never, true, 1],
  [
    'is refused above the usual limit if the limits can’t be loaded',
    () => Promise.reject(new ServiceError(500)),
    true,
    0,
  ],
  ['asks for no code on another tab', () => never, false, 0],
])('cash that is ordered again %s', async (_, getLimit, isFocused, questions) => {
  jest.useFakeTimers();
  startStore();
  jest.spyOn(SavingAccountService, 'getBalances').mockResolvedValue([account]);
  jest.spyOn(CashExtractionService, 'getLimit').mockImplementation(getLimit);
  const getToken = jest.fn(async () => undefined);
  void repeatExtraction(past, getToken, { dispatch: jest.fn(), isFocused: () => isFocused });
  await jest.advanceTimersByTimeAsync(PATIENCE_MS);
  expect(getToken).toHaveBeenCalledTimes(questions);
});
