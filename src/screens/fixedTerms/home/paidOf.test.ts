import { paidOf } from './paidOf';

test.each([
  ['ACTIVE', 'CREDIT_ALL', 'Vas a recibir', 110],
  ['ACTIVE', 'RENEW_ONLY_CAPITAL', 'Vas a recibir', 10],
  ['ACTIVE', 'AUTOMATICALLY_RENEW', 'Se va a renovar', 110],
  ['INACTIVE', 'CREDIT_ALL', 'Recibiste', 110],
  ['INACTIVE', 'RENEW_ONLY_CAPITAL', 'Recibiste', 10],
  ['INACTIVE', 'AUTOMATICALLY_RENEW', 'Se renovó', 110],
] as const)('an %s deposit with %s shows "%s" %d', (statusType, instruction, label, amount) => {
  expect(paidOf({ statusType, instruction, amountToPay: 100, interest: 10 })).toEqual({ label, amount });
});
