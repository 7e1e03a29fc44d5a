import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferRecord } from '@/services/TransferService.types';

import { draftOfRecord } from './draftOfRecord';

const account = (cbu: string, status = 'ACTIVE') => ({ cbu, status, currency: 'ARS' }) as SavingAccount;
const record = {
  originSubAccount: { cbu: 'old', currency: 'ARS' },
  destinationSubAccount: { cbu: 'other', currency: 'ARS', contact: {} },
} as TransferRecord;

test.each([
  ['the same account', [account('new'), account('old')], 'old'],
  ['another one if that is closed', [account('new'), account('old', 'DEACTIVE')], 'new'],
  ['the closed one if there is no other', [account('old', 'DEACTIVE')], 'old'],
  ['none if there is no account in that currency', [], undefined],
])('a repeated transfer is paid from %s', (_, accounts, cbu) => {
  expect(draftOfRecord(record, accounts, []).originAccount?.cbu).toBe(cbu);
});
