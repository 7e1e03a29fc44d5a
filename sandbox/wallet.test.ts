import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { BankCardMovement, BankCreditCard } from '../src/services/CreditCardsService.types.ts';
import type { ModoPaymentResult, ModoQrDetails, ModoUser } from '../src/services/ModoService.types.ts';
import { openBank } from './testing/openBank.ts';

const { current, customer, reset, balance, daysLater } = await openBank();
let call: ReturnType<typeof customer>;
beforeEach(async () => {
  await reset();
  call = customer('cliente');
});

const signIn = (): Promise<ModoUser> => call('GET', 'modo/user');
const later = (seconds: number) =>
  current().clock.set(new Date(current().clock.now().getTime() + seconds * 1000));

const creditCard = async (): Promise<BankCreditCard> => {
  const { cuil, documentNumber } = current().customer({ username: 'cliente' });
  const account = documentNumber.slice(-7);
  return (await customer('cliente')('GET', `credit-cards?cuil=${cuil}&core-account-number=${account}`))[0];
};

/** Returns the amounts that a shop has charged to the credit card since its last statement. */
async function chargedBy(shop: RegExp): Promise<number[]> {
  const path = `credit-cards/${(await creditCard()).token}/last-movements`;
  const { liquidatedMovements, notLiquidatedMovements } = await customer('cliente')('GET', path);
  return [...notLiquidatedMovements, ...liquidatedMovements]
    .filter(({ establishment }: BankCardMovement) => shop.test(establishment))
    .map(({ amount }: BankCardMovement) => amount.value);
}

test('a purchase in installments is charged monthly, but all of it counts against the limit immediately', async () => {
  const { accessToken, cards } = await signIn();
  const card = cards.find(({ card_type }) => card_type === 'CREDIT');
  const qr = 'lumo-qr:supermercado:test';
  const isPart = /^Supermercado El Molino 0\d\/06$/;
  const left = async () => (await creditCard()).limits.map(({ amount }) => amount.value).slice(2);
  const [forOne = 0, forParts = 0] = await left();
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
  assert.deepEqual(await chargedBy(isPart), []);
  later(5);
  assert.deepEqual(
    (await left()).map((amount) => Math.round(amount * 100)),
    [forOne, forParts].map((amount) => Math.round((amount - total_amount) * 100)),
  );
  let paid = 0;
  for (let month = 0; month < 6; month += 1) {
    const parts = await chargedBy(isPart);
    assert.equal(parts.length, 1);
    paid += parts[0] ?? 0;
    daysLater(30);
  }
  assert.equal(Math.round(paid * 100), Math.round(total_amount * 100));
});

test('a pending payment is charged once if it is approved, and not at all if it is refused', async () => {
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
