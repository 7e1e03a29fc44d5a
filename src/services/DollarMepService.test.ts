import { storedApp } from '@/store/appSlice';
import { startStore } from '@/store/startStore';

import { DollarMepService } from './DollarMepService';
import { Request } from './http/Request';
import { ServiceError } from './http/ServiceError';

const answer = jest.spyOn(Request.prototype, 'execute');

test('the store tells whether the customer has an investment account, has none, or the call failed', async () => {
  startStore();
  const state = async () => {
    await DollarMepService.getClientAccount('0123456');
    const { mep } = storedApp();
    return [mep.hasMepAccount, mep.raw?.accountNumber, mep.errorMessage];
  };
  answer.mockResolvedValue({ accountNumber: '7123456' });
  expect(await state()).toEqual([true, '7123456', undefined]);
  answer.mockRejectedValue(new ServiceError(503, 'CLOSED', '{"title":"Feriado"}'));
  expect(await state()).toEqual([null, undefined, '{"title":"Feriado"}']);
  answer.mockRejectedValue(new ServiceError(0));
  expect(await state()).toEqual([null, undefined, undefined]);
  answer.mockResolvedValue({ accountNumber: '' });
  expect(await state()).toEqual([false, '', undefined]);
  answer.mockResolvedValue('');
  expect(await state()).toEqual([false, undefined, undefined]);
});

test('a late answer doesn’t hide an account that was opened meanwhile', async () => {
  startStore();
  let tellLate = (_: unknown) => {};
  answer.mockReturnValueOnce(
    new Promise((resolve) => {
      tellLate = resolve;
    }),
  );
  const late = DollarMepService.getClientAccount('0123456');
  answer.mockResolvedValue({ accountNumber: '7123456' });
  await DollarMepService.getClientAccount('0123456');
  tellLate({});
  await late;
  expect(storedApp().mep.hasMepAccount).toBe(true);
});

test('a customer may trade nothing if the bank names no products, and a missing price is none', async () => {
  answer.mockResolvedValue({ status: 'ENABLED' });
  expect(await DollarMepService.getUserStatus()).toEqual({ status: 'ENABLED', enabledProducts: [] });
  expect(await DollarMepService.getSalePrice()).toMatchObject({ price: 0 });
});

test('statements are grouped by year, in the bank’s order', async () => {
  answer.mockResolvedValue({ dates: ['2024-12-31', '2024-01-31', '2023-12-31', '2024-06-30'] });
  const years = await DollarMepService.getStatementHistory();
  expect(years.map(({ title, data }) => [title, data.length])).toEqual([
    ['2024', 2],
    ['2023', 1],
    ['2024', 1],
  ]);
  answer.mockResolvedValue({ dates: [] });
  expect(await DollarMepService.getStatementHistory()).toEqual([]);
});
