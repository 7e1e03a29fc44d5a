import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { ModoPaymentResult, ModoQrDetails, ModoUser } from '../src/services/ModoService.types.ts';
import { creditCards } from './areas/creditCards.ts';
import { openBank } from './testing/openBank.ts';

const { current, customer, reset, balance } = await openBank();
let call: ReturnType<typeof customer>;
beforeEach(async () => {
  await reset();
  call = customer('cliente');
});

const signIn = (): Promise<ModoUser> => call('GET', 'modo/user');
const later = (seconds: number) =>
  current().clock.set(new Date(current().clock.now().getTime() + seconds * 1000));

/** What the customer's credit card was charged with a shop, the newest first. */
const purchasesAt = (shop: string) =>
  creditCards
    .of(current())(current().customer({ username: 'cliente' }))
    .flatMap(({ purchases }) => purchases)
    .filter(({ establishment }) => establishment.startsWith(shop))
    .map(({ amount }) => amount);

test('a plan costs what it says: one part a month', async () => {
  const { accessToken, cards } = await signIn();
  const card = cards.find(({ card_type }) => card_type === 'CREDIT');
  const qr = 'lumo-qr:supermercado:test';
  const before = purchasesAt('Supermercado El Molino').length;
  const { installmentFinancing = [] }: ModoQrDetails = await call('POST', 'modo/qr', { qr, accessToken });
  const plan = installmentFinancing.find(({ installments }) => installments.quantity === 6);
  const order = {
    qr,
    accessToken,
    payment_method: { id: card?.card_id, type: 'CARD', cvv: '1234' },
    installment: plan?.installments,
  };
  const { total_amount }: ModoPaymentResult = await call('POST', 'modo/create/payment', order);
  assert.equal(total_amount, plan?.total_amount);
  assert.equal(purchasesAt('Supermercado El Molino').length, before);
  later(5);
  assert.equal(purchasesAt('Supermercado El Molino').length, before + 1);
  later(160 * 86_400);
  const parts = purchasesAt('Supermercado El Molino 0');
  assert.equal(parts.length, 6);
  assert.equal(parts.reduce((sum, part) => sum + part, 0) / 100, total_amount);
});

test('a payment refused late leaves no charge, one approved late is charged once', async () => {
  const { accessToken, accounts } = await signIn();
  const { cbu } = current().ledger.find({ owner: 'cliente', currency: 'ARS' });
  const before = balance('cliente', 'ARS');
  for (const [total_amount, status, charged] of [
    [202, 'REJECTED', 0],
    [203, 'APPROVED', 20_300],
  ] as const) {
    const paid: ModoPaymentResult = await call('POST', 'modo/create/payment', {
      qr: 'lumo-qr:prueba:test',
      accessToken,
      payment_method: { id: accounts[0]?.cbu_hash, type: 'ACCOUNT', cbu },
      total_amount,
    });
    assert.equal(paid.status, 'PENDING');
    assert.equal(balance('cliente', 'ARS'), before);
    later(200);
    const { bank_payment_id: bankPaymentId } = paid;
    const ended = await call('POST', 'modo/payment/detail', { bankPaymentId, accessToken });
    assert.equal(ended.status, status);
    assert.equal(before - balance('cliente', 'ARS'), charged);
  }
});
