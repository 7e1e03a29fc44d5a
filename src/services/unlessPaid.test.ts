import { ask } from '@/utils/ask';

import { noteSent } from './orderMarks';
import { orderKey } from './sentOrders';
import { unlessPaid } from './unlessPaid';

jest.mock('@/utils/ask', () => ({ ask: jest.fn(async () => false) }));

test('a payment that the bank has received meanwhile leads to a question, unless it may be the customer’s own', async () => {
  const isUnpaid = () => unlessPaid('payment', 10, async () => 20)();
  expect(await isUnpaid()).toBe(false);
  expect(ask).toHaveBeenCalledTimes(1);
  await noteSent({ key: orderKey('payment'), at: 0, isSame: () => true });
  expect(await isUnpaid()).toBe(true); // `carefulSender` asks about the unanswered one
  expect(ask).toHaveBeenCalledTimes(1);
});
