import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { Loan, LoanBound, LoanList, LoanSimulation } from '../src/services/LoanService.types.ts';
import { openBank } from './testing/openBank.ts';

const { current, customer, reset, emailed, balance, daysLater } = await openBank();
beforeEach(reset);

const accountOf = (owner: string) => current().ledger.find({ owner, currency: 'ARS' });
const loansOf = (owner: string): Promise<LoanList> =>
  customer(owner)('GET', `loan?accountNumber=${accountOf(owner).number}`);
const detail = (owner: string, { loanId }: Pick<Loan, 'loanId'>): Promise<Loan> =>
  customer(owner)('GET', `loan/${loanId}`);
const active = async (owner: string) => {
  const [loan] = (await loansOf(owner)).activeLoans;
  assert.ok(loan);
  return detail(owner, loan);
};
const pay = (owner: string, { loanId }: Loan, amount: number) =>
  customer(owner)('POST', 'loan/pay', {
    account: { accountNumber: accountOf(owner).number },
    amount,
    operationNumber: loanId,
    secondFactorToken: emailed(owner),
  });

/** Checks that the account has paid exactly what the loans show as paid. */
async function expectPaid(owner: string) {
  const { activeLoans, canceledLoans } = await loansOf(owner);
  const told = [...activeLoans, ...canceledLoans].map((loan) => Math.round(loan.payedAmount * 100));
  const taken = accountOf(owner)
    .movements.filter(({ description }) => /^Cuota|^Pago de préstamo/.test(description))
    .map(({ amount }) => -amount);
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
  assert.equal(sum(told), sum(taken));
}

test('past installments are among the movements, and the next one is debited on its due date', async () => {
  const before = balance('prestamo', 'ARS');
  const { dues, payedAmount } = await active('prestamo');
  const taken = accountOf('prestamo').movements.filter(({ description }) => /^Cuota/.test(description));
  assert.equal(taken.length, 3 + 6);
  daysLater(11);
  const later = await active('prestamo');
  assert.equal(balance('prestamo', 'ARS'), before - Math.round((dues[3]?.amount ?? 0) * 100));
  assert.equal(later.payedAmount, Math.round((payedAmount + (dues[3]?.amount ?? 0)) * 100) / 100);
});

test('an early payment lowers the next installments, and paying the rest ends the loan without further interest', async () => {
  current().ledger.move({
    amount: 50_000_000,
    to: { account: accountOf('prestamo'), kind: 'deposit', description: 'Depósito' },
  });
  const loan = await active('prestamo');
  const due = loan.dues[3]?.amount ?? 0;
  assert.equal(await pay('prestamo', loan, loan.amountToCancel + 0.01), 'INVALID_AMOUNT');
  assert.equal(await pay('prestamo', loan, due + 1000), undefined);
  const rest = await active('prestamo');
  assert.deepEqual(
    rest.dues.slice(3, 5).map(({ status, amount }) => [status, amount]),
    [
      ['PAID', due],
      ['PARTIAL', Math.round((due - 1000) * 100) / 100],
    ],
  );
  daysLater(1); // yesterday's amount is still accepted
  assert.equal(await pay('prestamo', rest, rest.amountToCancel), undefined);
  const { activeLoans, canceledLoans } = await loansOf('prestamo');
  assert.deepEqual([activeLoans.length, canceledLoans.length], [0, 2]);
  await expectPaid('prestamo');
});

test('an installment without funds is overdue, keeps its amount, and is debited once there is money', async () => {
  const statuses = async () => (await active('refinancia')).dues.slice(3, 8).map(({ status }) => status);
  assert.deepEqual(await statuses(), ['PAID', 'OVERDUE', 'OVERDUE', 'PENDING', 'PENDING']);
  const { dues, amountToCancel } = await active('refinancia');
  const due = dues[0]?.amount ?? 0;
  // Paying early saves the interest of the months to come. The next installment is due in about a third of a month.
  const worth = dues.slice(6).reduce((sum, { amount }, month) => sum + amount / 1.065 ** (month + 1 / 3), 0);
  assert.ok(Math.abs(amountToCancel - 2 * due - worth) < due / 10);

  const to = { account: accountOf('refinancia'), kind: 'deposit', description: 'Depósito' } as const;
  current().ledger.move({ amount: Math.ceil(due * 100), to });
  daysLater(1);
  assert.deepEqual(await statuses(), ['PAID', 'PAID', 'OVERDUE', 'PENDING', 'PENDING']);
});

test('the total cost of a loan matches its installments, and paying it off immediately costs what was lent', async () => {
  const call = customer('cliente');
  const { number: accountNumber } = accountOf('cliente');
  const bounds: LoanBound[] = await call('GET', `loan/bounds?accountNumber=${accountNumber}`);
  const { allowDues: dueCount = 0, operationType = 0 } = bounds[1] ?? {};
  const terms = { amount: 300_000, dueCount, operationType };
  const query = `accountNumber=${accountNumber}&amount=300000&dueCount=${dueCount}&operationType=${operationType}`;
  const { cft, dues, stampTaxAmount }: LoanSimulation = await call('GET', `loan/simulate?${query}`);
  const worth = dues.reduce(
    (sum, { amount }, month) => sum + amount / (1 + cft / 100) ** ((month + 1) / 12),
    0,
  );
  assert.ok(Math.abs(worth - 300_000 + stampTaxAmount) < 50);

  const { codes } = current();
  const proofs = `${codes.prove('cliente', 'EMAIL')};${codes.prove('cliente', 'SMS')}`;
  await call('POST', 'loan', { account: { accountNumber }, loanData: terms }, { 'x-2fa': proofs });
  assert.ok(Math.abs((await active('cliente')).amountToCancel - 300_000) < 0.1);
});

test('a refinancing is offered once, and replaces the old debt', async () => {
  const call = customer('refinancia');
  const { number } = accountOf('refinancia');
  const before = balance('refinancia', 'ARS');
  const old = await active('refinancia');
  const offer = await call('GET', 'refinancing/offer');
  // The new loan also covers its own tax.
  assert.equal(offer.amountToCancel, old.amountToCancel);
  assert.equal(Math.round((offer.amount - offer.stampTaxAmount) * 100) / 100, old.amountToCancel);
  const { codes } = current();
  const proofs = `${codes.prove('refinancia', 'EMAIL')};${codes.prove('refinancia', 'SMS')}`;
  assert.equal(await call('POST', 'refinancing', {}, { 'x-2fa': proofs }), undefined);
  assert.equal(balance('refinancia', 'ARS'), before);
  await expectPaid('refinancia');
  assert.ok(Math.abs((await active('refinancia')).amountToCancel - offer.amount) < 0.1);
  const { activeLoans, canceledLoans } = await loansOf('refinancia');
  assert.deepEqual(
    [activeLoans.map(({ module }) => module), canceledLoans.map(({ loanId }) => loanId)],
    [['REFINANCING'], [old.loanId]],
  );
  const { loanDataType } = await call('GET', `loan/user-metadata?accountNumber=${number}`);
  assert.equal(loanDataType, 'ASSIGNED');
  assert.equal(await call('GET', 'refinancing/offer'), 'PRODUCT_NOT_FOUND');
});

test('a code can be sent again after a lost answer, until its token is used up', async () => {
  const token = emailed('cliente');
  const prove = () => customer('cliente')('POST', 'second-factor', { token });
  const proof = await prove();
  assert.deepEqual(await prove(), proof);
  current().codes.spend('cliente', 'EMAIL', proof.token);
  assert.equal(await prove(), 'INVALID_TOKEN');
});
