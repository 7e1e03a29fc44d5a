import { FixedTermAction } from './FixedTermAction';
import { FixedTermService } from './FixedTermService';
import type { FixedTermRow } from './FixedTermService.types';
import { Request } from './http/Request';
import { ServiceError } from './http/ServiceError';
import { SavingAccountService } from './SavingAccountService';
import type { SavingAccount } from './SavingAccountService.types';

const bank = jest.spyOn(Request.prototype, 'execute');

const dates = { creationDate: '2028-02-10', endDate: '2028-03-11' };
const rowOf = (operation: string, statusType: string) =>
  ({ ...dates, operation, statusType, branch: '1', account: '234', subOperation: '5' }) as FixedTermRow;

test('lists the active deposits of the last year, or all of them, also on 29 February', async () => {
  jest.useFakeTimers({ now: new Date(2028, 1, 29, 12) });
  const account = { account: '234', operationType: '9' } as SavingAccount;
  jest.spyOn(SavingAccountService, 'getSavingsAccount').mockResolvedValue([account]);
  bank.mockResolvedValue([rowOf('7', 'INACTIVE'), rowOf('8', 'ACTIVE')]);
  expect(await FixedTermService.pendings()).toMatchObject([
    { id: '8', numberAccount: '1-234/5', period: 30 }, // the bank may leave out the term
  ]);
  expect(await FixedTermService.pendings(false)).toHaveLength(2);
  expect(bank.mock.contexts.at(-1)).toMatchObject({
    params: { account: '234', dateFrom: '2027-02-28', dateTo: '2028-03-01', operationType: '9' },
  });
  jest.useRealTimers();
});

test.each([
  ['year first', '2025-12-31', '2026-01-31'],
  ['month first', '12-31-2025', '01/31/2026'],
  ['time', '2026-01-31T10:15:00', '2026-01-31T11:20:00'],
])('the newest deposit comes first if the bank writes its date with the %s', async (_, older, newer) => {
  const made = (creationDate: string) => ({ ...rowOf(creationDate, 'ACTIVE'), creationDate });
  bank.mockResolvedValue([made(older), made(newer)]);
  expect(await FixedTermService.pendings()).toMatchObject([{ id: newer }, { id: older }]);
});

test('a customer without deposits has none even if the bank answers 404; other failures stay failures', async () => {
  bank.mockRejectedValue(new ServiceError(404, 'NOT_FOUND'));
  expect(await FixedTermService.pendings(false)).toEqual([]);
  bank.mockRejectedValue(new ServiceError(500));
  await expect(FixedTermService.pendings(false)).rejects.toMatchObject({ status: 500 });
});

test.each([
  ['CREDIT_ALL', 'Acreditación en cuenta'],
  ['RENEW_ONLY_CAPITAL', 'Renovar capital'],
  ['AUTOMATICALLY_RENEW', 'Renovar capital e interés'],
  ['SOMETHING_NEW', 'Acreditación en cuenta'],
])('the instruction %s for the end of a deposit reads "%s"', (instruction, text) => {
  const code = FixedTermAction.toFixedTermActionCodeByBanTotal(instruction);
  expect(FixedTermAction.getDescription(code)).toBe(text);
});
