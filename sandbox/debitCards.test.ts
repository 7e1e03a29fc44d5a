import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { ActiveCard } from '../src/services/CreditCardsService.types.ts';
import type { DebitCard, DebitCardDetail } from '../src/services/DebitCardService.types.ts';
import type { ModoUser } from '../src/services/ModoService.types.ts';
import { openBank } from './testing/openBank.ts';

const { current, customer, reset, daysLater } = await openBank();
beforeEach(reset);

const accountOf = (username: string) => current().ledger.find({ owner: username, currency: 'ARS' }).number;
const cardsOf = (username: string): Promise<DebitCard[]> =>
  customer(username)('GET', `debit-cards/${accountOf(username)}`);

/** Returns the last digits of the customer's debit card, as each part of the bank shows them. */
async function knownDigits(username: string) {
  const call = customer(username);
  const active: ActiveCard[] = await call('GET', 'cards/active-cards');
  const wallet: ModoUser = await call('GET', 'modo/user');
  const ofAccount = (await cardsOf(username)).find(({ status }) => status === 'ACTIVE');
  return [
    ofAccount?.number.slice(-4),
    active.find(({ cardType }) => cardType === 'DEBIT_CARD')?.cardNumber.slice(-4),
    wallet.cards.find(({ card_type }) => card_type === 'DEBIT')?.last_digits,
  ];
}

test('all parts of the bank show the same debit card, and its replacement after a report', async () => {
  const before = new Set(await knownDigits('sindolares'));
  assert.equal(before.size, 1);
  const [card] = await cardsOf('sindolares');
  const report = { coreAccountNumber: accountOf('sindolares'), from: 'ACTIVE', to: 'DENUNCIATE' };
  await customer('sindolares')('PUT', 'debit-cards', { ...report, token: card?.token });

  const after = new Set(await knownDigits('sindolares'));
  assert.equal(after.size, 1);
  assert.notDeepEqual(after, before);
  const next = (await cardsOf('sindolares')).find(({ status }) => status === 'ACTIVE');
  const codeOf = async () => {
    const detail: DebitCardDetail = await customer('sindolares')('GET', `debit-cards/${next?.token}/details`);
    return detail.cvv2;
  };
  assert.equal(await codeOf(), '');
  daysLater(1);
  assert.match((await codeOf()) ?? '', /^\d{3}$/);
});

test('a plastic card can be requested once, is delivered, and replaces the virtual one', async () => {
  // Logs in for each call, since a session doesn't last for days.
  const call = (method: string, path: string, body?: object) => customer('oferta')(method, path, body);
  const coreAccountNumber = accountOf('oferta');
  const { documentNumber } = current().customer({ username: 'oferta' });
  const order = {
    brand: 'VISA',
    coreAccountNumber,
    deliveryAddressType: 'REAL',
    document: { type: 'DNI', number: documentNumber },
  };
  assert.equal(await call('POST', 'debit-cards', order), undefined);
  assert.equal(await call('POST', 'debit-cards', order), 'REQUEST_IN_PROCESS');

  const [virtual, plastic] = await cardsOf('oferta');
  const steps = async () => {
    const tracking: { status: string }[] = await call('GET', `credit-cards/${plastic?.token}/tracking`);
    return tracking.map(({ status }) => status);
  };
  assert.deepEqual(await steps(), ['OK', 'ABSENT', 'ABSENT', 'ABSENT']);
  daysLater(4);
  assert.deepEqual(await steps(), ['OK', 'OK', 'OK', 'OK']);

  const activation = { coreAccountNumber, token: plastic?.token };
  assert.equal(
    await call('PUT', 'debit-cards/activate', { ...activation, cardDigits: '0000' }),
    'DIGITS_NOT_MATCH',
  );
  await call('PUT', 'debit-cards/activate', { ...activation, cardDigits: plastic?.number.slice(-4) });
  assert.deepEqual(
    (await cardsOf('oferta')).map(({ type, status }) => [type, status]),
    [
      ['DIGITAL', 'DISABLED'],
      ['PHYSICAL', 'ACTIVE'],
    ],
  );
  assert.equal('cvv2' in (await call('GET', `debit-cards/${plastic?.token}/details`)), false);
  assert.notEqual(virtual?.number, plastic?.number);
});
