import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { PMCInvoice } from '../src/services/PMCService.types.ts';
import { openBank } from './testing/openBank.ts';

const { customer, reset, emailed, balance, daysLater } = await openBank();
beforeEach(reset);

const NETWORK = 'service-payments';

/** Returns the body of a payment through the network: of an invoice, or of any amount without one. */
function bodyOf(company: string, clientId: string, amount: number, invoiceId?: string) {
  return {
    invoice: {
      company_id: company,
      customer_id: clientId,
      amount,
      currency: 'ARS',
      ...(invoiceId && { invoice_id: invoiceId }),
    },
    payment: { amount, currency: 'ARS', account: { type: 'CA', number: '0123456', currency: 'ARS' } },
    secondFactorToken: emailed('cliente'),
  };
}

test('a bill can be paid once: it moves from the unpaid bills to the history, and lowers the balance by its amount', async () => {
  const cliente = customer('cliente');
  const before = balance('cliente', 'ARS');
  const due = async () =>
    ((await cliente('POST', `${NETWORK}/debts-details`, {})).debts as PMCInvoice[]).map(
      ({ invoice_id }) => invoice_id,
    );
  const [first = ''] = await due();

  const bill = () => bodyOf('103', '1002384417', 18_327.4, first);
  const paid = await cliente('POST', `${NETWORK}/banks_payments`, bill());
  assert.equal(paid.payment.amount, 18_327.4);
  assert.equal(await cliente('POST', `${NETWORK}/banks_payments`, bill()), 'B75');
  assert.equal(balance('cliente', 'ARS'), before - 1_832_740);
  assert.ok(!(await due()).includes(first));
  const { results } = await cliente('GET', 'payment/history?page=1&pageSize=15');
  assert.equal(results[0].transactionNumber, paid.payment.transaction_number);
});

test('a payment needs a valid code, and each mistake is refused with its own error code', async () => {
  const cliente = customer('cliente');
  const free = bodyOf('105', '1145670000', 500);
  assert.equal(
    await cliente('POST', `${NETWORK}/banks_payments`, { ...free, secondFactorToken: '00000000' }),
    'INVALID_TOKEN',
  );
  assert.equal(
    await cliente('POST', `${NETWORK}/banks_payments`, bodyOf('105', '1145670000', 99_000_000)),
    'INSUFFICIENT_BALANCE',
  );
  for (const [client_id, code] of [
    ['12A', 'B44'],
    ['12', 'B47'],
  ])
    assert.equal(
      await cliente('POST', `${NETWORK}/invoices-details`, { company_id: '103', client_id }),
      code,
    );
  assert.equal(await customer('amigo')('POST', `${NETWORK}/debts-details`, {}), 'B65');
});

test('a QR code with an amount is valid for one payment, and a failed payment returns the money', async () => {
  const cliente = customer('cliente');
  const [account] = await cliente('GET', 'account/products');
  const pay = async (qr: string, amount: number) => {
    const { acquirer, order } = await cliente('GET', `debin/qr/payment-order?qr=${qr}`);
    return cliente('POST', 'debin/qr/payment', {
      acquirer,
      amount,
      transactionQrId: order.id,
      debitAccount: { cbu: account.cbu },
      qr,
    });
  };
  const before = balance('cliente', 'ARS');
  const { id } = await pay('lumo-qr:cafe:1', 4800);
  assert.deepEqual(await cliente('GET', `debin/qr/${id}`), { coelsaStatus: 'CREDITED' });
  assert.equal(await cliente('GET', 'debin/qr/payment-order?qr=lumo-qr:cafe:1'), 'QR_NOT_FOUND');
  assert.equal(balance('cliente', 'ARS'), before - 480_000);

  const toll = await pay('lumo-qr:peaje', 900);
  assert.equal(balance('cliente', 'ARS'), before - 480_000);
  assert.deepEqual(await cliente('GET', `debin/qr/${toll.id}`), { coelsaStatus: 'CREDIT_ERROR' });
});

test('new bills arrive in later months, without duplicates', async () => {
  const due = async () => {
    const { debts } = await customer('cliente')('POST', `${NETWORK}/debts-details`, {});
    return (debts as PMCInvoice[]).filter(({ client_id }) => client_id === '20417733');
  };
  const first = await due();
  daysLater(70);
  const later = await due();
  assert.ok(later.length >= first.length + 2);
  assert.equal(new Set(later.map(({ invoice_id }) => invoice_id)).size, later.length);
  assert.equal(new Set(later.map(({ due_date }) => due_date)).size, later.length);
});
