import { paidOf } from './paidOf';

test.each([
  ['ACTIVE', 'AUTOMATICALLY_RENEW', 'Vas a recibir', 110],
  ['INACTIVE', 'CREDIT_ALL', 'Recibiste', 110],
  ['INACTIVE', 'RENEW_ONLY_CAPITAL', 'Recibiste', 10],
  ['INACTIVE', 'AUTOMATICALLY_RENEW', 'Se renovó', 110],
] as const)('a deposit that is %s with %s: %s %d', (statusType, instruction, label, amount) => {
  expect(paidOf({ statusType, instruction, amountToPay: 100, interest: 10 })).toEqual({ label, amount });
});
