import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type {
  BankCardMovement,
  BankCreditCard,
  CardStatement,
} from '../src/services/CreditCardsService.types.ts';
import type { ModoCard } from '../src/services/ModoService.types.ts';
import { creditCards } from './areas/creditCards.ts';
import { addDays, momentOf } from './frame/calendar.ts';
import { openBank } from './testing/openBank.ts';
import { wordsIn } from './testing/wordsIn.ts';
import { charge } from './wallet/charge.ts';

const { current, customer, reset, daysLater, balance } = await openBank();
beforeEach(reset);

async function cardsOf(username: string): Promise<BankCreditCard[]> {
  const { cuil, documentNumber } = current().customer({ username });
  const account = documentNumber.slice(-7);
  return customer(username)('GET', `credit-cards?cuil=${cuil}&core-account-number=${account}`);
}

async function statement(username: string) {
  const [card] = await cardsOf(username);
  const { totalToPay, totalPaid, minimumToPay } = card?.detail ?? {};
  return {
    token: card?.token ?? '',
    inDebt: card?.inDebt,
    total: totalToPay?.value ?? 0,
    paid: totalPaid?.value ?? 0,
    minimum: minimumToPay?.value ?? 0,
  };
}

async function pay(username: string, value: number, currency: 'ARS' | 'USD' = 'ARS') {
  const { token } = await statement(username);
  const { number: accountNumber, subAccount } = current().ledger.find({ owner: username, currency });
  return customer(username)('POST', `credit-cards/${token}/payments`, {
    amount: { value, currency },
    debitAccount: { accountNumber, subOperation: subAccount },
  });
}

test('a payment counts towards its statement, and the unpaid rest goes into the next one', async () => {
  const { total, minimum } = await statement('porvencer');
  const before = balance('porvencer', 'ARS');
  assert.equal(await pay('porvencer', total - 100), undefined);
  assert.equal(balance('porvencer', 'ARS'), before - Math.round(total * 100) + 10_000);
  assert.equal((await statement('porvencer')).paid, Math.round(total * 100 - 10_000) / 100);
  assert.ok(minimum > 0 && minimum < total);

  daysLater(20);
  const next = await statement('porvencer');
  assert.equal(next.paid, 0);
  assert.ok(next.total > 100);
  assert.equal(await pay('porvencer', 10_000_000), 'INSUFICIENT_BALANCE');
});

test('the amount to pay is that of the statement or, once it is paid, that of later purchases', async () => {
  const toPay = async () => (await cardsOf('cliente'))[0]?.detail?.totalsToPay?.map(({ value }) => value);
  const [card] = await cardsOf('cliente');
  const { totalToPay, totalToPayUsd, consumptions = [] } = card?.detail ?? {};
  assert.deepEqual(await toPay(), [totalToPay?.value, totalToPayUsd?.value]);
  await pay('cliente', totalToPay?.value ?? 0);
  assert.deepEqual(await toPay(), [consumptions[0]?.value, totalToPayUsd?.value]);
});

test('the first statement of a card subtracts what was paid before it', async () => {
  const [card] = creditCards.of(current())(current().customer({ username: 'sinconsumos' }));
  const date = current().clock.today();
  card?.purchases.push({ date, ticket: '1', establishment: 'Kiosco', currency: 'ARS', amount: 900_000 });
  await pay('sinconsumos', 8000);
  daysLater(30);
  assert.equal((await statement('sinconsumos')).total, 1000);
});

test('pesos that exceed those owed pay for dollars, first for those of the statement', async () => {
  const detail = async () => (await cardsOf('cliente'))[0]?.detail;
  const { total } = await statement('cliente');
  await pay('cliente', total + 0.01);
  assert.equal((await detail())?.totalPaidUsd?.value, 0);
  await pay('cliente', 14_660); // too little for another cent of a dollar
  assert.equal((await detail())?.totalPaidUsd?.value, 10);
  assert.equal((await statement('cliente')).paid, total + 10.01);

  await pay('cliente', ((await detail())?.totalToPayUsd?.value ?? 0) - 10, 'USD');
  const [pesos, dollars] = (await detail())?.totalsToPay?.map(({ value }) => value) ?? [];
  await pay('cliente', (pesos ?? 0) + 14_650);
  const left = (await detail())?.totalsToPay?.map(({ value }) => value);
  assert.deepEqual(left, [0, Math.round(((dollars ?? 0) - 10) * 100) / 100]);
});

test('a customer who doesn’t pay is in debt after a week, until the minimum is paid', async () => {
  assert.equal((await statement('vencida')).inDebt, false);
  daysLater(5);
  const { inDebt, minimum } = await statement('vencida');
  assert.equal(inDebt, true);
  await pay('vencida', minimum);
  assert.equal((await statement('vencida')).inDebt, false);
});

test('the automatic debit pays for dollars, too, with pesos if the customer has no dollars', async () => {
  const dollars = current().ledger.find({ owner: 'debito', currency: 'USD' });
  for (const held of [dollars.balance, 0]) {
    await reset();
    const account = current().ledger.find({ owner: 'debito', currency: 'USD' });
    const leg = { account, kind: 'debit', description: 'Transferencia enviada' } as const;
    if (held === 0) current().ledger.move({ amount: account.balance, from: leg });
    const [{ detail } = {}] = await cardsOf('debito');
    const usd = detail?.totalToPayUsd?.value ?? 0;
    assert.ok(usd > 0);
    const before = balance('debito', 'ARS');
    daysLater(9);
    assert.equal((await cardsOf('debito'))[0]?.detail?.totalPaidUsd?.value, usd);
    assert.equal(balance('debito', 'USD'), held && held - Math.round(usd * 100));
    const pesos = Math.round((detail?.totalToPay?.value ?? 0) * 100);
    assert.equal(before - balance('debito', 'ARS'), pesos + (held ? 0 : Math.round(usd * 100) * 1465));
  }
});

test('the automatic debit pays on the due day, unless it was stopped', async () => {
  const { token } = await statement('debito');
  await customer('debito')('PUT', `credit-cards/${token}/payments/automatic-debit?action=STOP`);
  const { automaticDebit, stopDebit } = await customer('debito')('GET', `credit-cards/${token}/payments`);
  assert.deepEqual([automaticDebit.stopDebit, stopDebit], [true, true]);

  daysLater(9);
  assert.equal((await statement('debito')).paid, 0);
  const { paid, total } = await statement('mejora');
  assert.equal(paid, total);
});

test('the last statement of a cancelled card is paid by automatic debit, too', async () => {
  const { token } = await statement('bajatarjeta');
  const method = { paymentType: 'AUTOMATIC_DEBIT', automaticDebit: { debitSize: 'MINIMUM' } };
  await customer('bajatarjeta')('PUT', `credit-cards/${token}/payments`, method);
  daysLater(9);
  const { paid, minimum } = await statement('bajatarjeta');
  assert.ok(paid > 0 && paid === minimum);
});

test('a change of the payment method takes two days: until then, statements are paid as before', async () => {
  const { token, paid } = await statement('pagoparcial');
  const path = `credit-cards/${token}/payments`;
  const method = { paymentType: 'AUTOMATIC_DEBIT', automaticDebit: { debitSize: 'MINIMUM' } };
  await customer('pagoparcial')('PUT', path, method);
  assert.equal((await customer('pagoparcial')('GET', path)).status, 'IN_PROGESS');
  daysLater(2); // the statement was due yesterday
  assert.equal((await customer('pagoparcial')('GET', path)).status, 'OK');
  assert.equal((await statement('pagoparcial')).paid, paid);
  daysLater(32);
  const next = await statement('pagoparcial');
  assert.equal(next.paid, next.minimum);
});

test('an upgraded card takes over the debt of the old one', async () => {
  const [better, before] = await cardsOf('zafir');
  const lastFourDigits = better?.detail?.mask?.slice(-4);
  await customer('zafir')('PUT', 'credit-cards/credit-card-active', { lastFourDigits });
  daysLater(1);
  const cards = await cardsOf('zafir');
  assert.deepEqual(
    cards.map(({ segment, detail }) => [segment, detail?.mask, detail?.totalToPay]),
    [['BLACK', better?.detail?.mask, before?.detail?.totalToPay]],
  );
});

test('a requested first card appears later, and replaces all offers', async () => {
  const { documentNumber } = current().customer({ username: 'oferta' });
  const order = {
    document: { number: documentNumber },
    coreAccountNumber: documentNumber.slice(-7),
    segment: 'STANDARD',
    deliveryAddressType: 'REAL',
  };
  assert.equal(await customer('oferta')('POST', 'credit-cards', order), undefined);
  assert.deepEqual(
    (await cardsOf('oferta')).map(({ status }) => status),
    ['AVAILABLE', 'AVAILABLE'],
  );
  daysLater(1);
  assert.deepEqual(
    (await cardsOf('oferta')).map(({ status }) => status),
    ['IN_PROGRESS'],
  );
});

test('a cancelled card stays listed with its debt when a new one is activated', async () => {
  const { documentNumber } = current().customer({ username: 'bajazafir' });
  const [cancelled] = await cardsOf('bajazafir');
  await customer('bajazafir')('POST', 'credit-cards', {
    document: { number: documentNumber },
    coreAccountNumber: documentNumber.slice(-7),
    segment: 'BLACK',
    deliveryAddressType: 'REAL',
  });
  daysLater(4);
  const lastFourDigits = (await cardsOf('bajazafir'))[1]?.detail?.mask?.slice(-4);
  await customer('bajazafir')('PUT', 'credit-cards/credit-card-active', { lastFourDigits });
  daysLater(1);
  const cards = await cardsOf('bajazafir');
  assert.deepEqual(
    cards.map(({ status, detail }) => [status, detail?.totalToPay?.value]),
    [
      ['APPROVED', 0],
      ['INACTIVE', cancelled?.detail?.totalToPay?.value],
    ],
  );
});

test('a card shows its next closing day and its next due date, which may be today', async () => {
  const today = current().clock.today();
  for (const [username, closing, due] of [
    ['cierrahoy', today, addDays(today, 14)],
    ['porvencer', undefined, addDays(today, 2)],
  ] as const) {
    const { finishDate, lastFinishDate, dueDate } = (await cardsOf(username))[0]?.detail ?? {};
    assert.equal(dueDate, due);
    if (closing) assert.deepEqual([finishDate, lastFinishDate], [closing, closing]);
  }
  daysLater(2);
  assert.equal((await cardsOf('porvencer'))[0]?.detail?.dueDate, current().clock.today());
  daysLater(1);
  assert.ok(((await cardsOf('porvencer'))[0]?.detail?.dueDate ?? '') > addDays(today, 25));
});

test('on its closing day, a statement is still open, and doesn’t include the next installment yet', async () => {
  const { token } = await statement('cierrahoy');
  const owner = current().customer({ username: 'cierrahoy' });
  const [{ number } = { number: '' }] = creditCards.of(current())(owner);
  const card = { card_type: 'CREDIT', last_digits: number.slice(-4) } as ModoCard;
  charge(current(), owner, { merchant: 'Kiosco', amount: 90_000, quantity: 3, card });
  const runningParts = async () => {
    const call = customer('cierrahoy');
    const { notLiquidatedMovements } = await call('GET', `credit-cards/${token}/last-movements`);
    const [{ detail } = {}] = await cardsOf('cierrahoy');
    return [
      notLiquidatedMovements.map(({ establishment }: BankCardMovement) => establishment),
      detail?.consumptions?.[0]?.value,
    ];
  };
  const [names, consumed] = await runningParts();
  const [{ detail } = {}] = await cardsOf('cierrahoy');
  assert.deepEqual([names[0], consumed], ['Kiosco 01/03', detail?.totalToPay?.value]);
  const closed = await customer('cierrahoy')('GET', `credit-cards/${token}/last-statements`);
  assert.ok(!closed.some(({ finishDate }: CardStatement) => finishDate === current().clock.today()));
  current().clock.set(momentOf(addDays(current().clock.today(), 1), 1));
  assert.deepEqual(await runningParts(), [['Kiosco 02/03'], 300]);
});

test('a card on the waiting list has no number, and a newly requested one has no statement', async () => {
  for (const username of ['enespera', 'listaabierta']) {
    const [card] = await cardsOf(username);
    assert.deepEqual([card?.token, card?.detail], ['', undefined]);
  }
  const { token } = await statement('encamino');
  assert.deepEqual(await customer('encamino')('GET', `credit-cards/${token}/last-statements`), []);
});

test('the items of a statement add up to its total', async () => {
  const { token } = await statement('cliente');
  await pay('cliente', 20_000.5);
  await pay('cliente', 5, 'USD');
  daysLater(30);
  const [{ finishDate }] = await customer('cliente')('GET', `credit-cards/${token}/last-statements`);
  const { base64 } = await customer('cliente')('GET', `credit-cards/${token}/statements/${finishDate}`);
  const words = wordsIn(Buffer.from(base64, 'base64'));
  const sumOf = (lines: string[], sign: string) =>
    lines
      .flatMap((line) => line.split(' y '))
      .filter((part) => part.replace('-', '').startsWith(`${sign} `))
      .map((part) => Math.round(Number(part.replace(/[^\d,-]/g, '').replace(',', '.')) * 100))
      .reduce((sum, cents) => sum + cents, 0);
  const start = words.indexOf('Saldo del resumen anterior');
  const total = words[words.indexOf('Total') + 1] ?? '';
  for (const sign of ['$', 'u$s']) {
    assert.notEqual(sumOf([total], sign), 0);
    assert.equal(sumOf(words.slice(start), sign), sumOf([total], sign));
  }
});

test('every past payment is among the account’s movements, with the same number', async () => {
  for (const username of ['cliente', 'pagoparcial', 'refinancia', 'doradazafir']) {
    const { token } = await statement(username);
    const statements = await customer(username)('GET', `credit-cards/${token}/last-statements`);
    const movements = current()
      .ledger.of(username)
      .flatMap((account) => account.movements);
    let found = 0;
    for (const { finishDate } of statements)
      for (const payment of await customer(username)(
        'GET',
        `credit-cards/payments/history?month=${finishDate}`,
      )) {
        const movement = movements.find(({ transactionNum }) => transactionNum === payment.cobNumber);
        assert.deepEqual(
          [movement?.amount, movement?.at.slice(0, 10)],
          [-Math.round(payment.amount * 100), payment.date],
        );
        found += 1;
      }
    assert.ok(found >= 11, username);
  }
});

test('a card gets purchases in the months after its activation, unless its owner is in debt', async () => {
  const bought = async (username: string) =>
    (await cardsOf(username))[0]?.detail?.consumptions?.[0]?.value ?? 0;
  for (const username of ['mejora', 'porvencer']) await bought(username);
  const { token } = await statement('encamino');
  daysLater(40);
  const activation = current().clock.today();
  const [{ detail } = {}] = await cardsOf('encamino');
  const lastFourDigits = detail?.mask?.slice(-4);
  await customer('encamino')('PUT', 'credit-cards/credit-card-active', { lastFourDigits });
  daysLater(42); // in the middle of the next month but one
  assert.equal((await statement('encamino')).token, token);
  assert.ok((await bought('encamino')) > 0);
  const [card] = creditCards.of(current())(current().customer({ username: 'encamino' }));
  assert.ok(card?.purchases.every(({ date }) => date > activation));
  assert.ok((await bought('mejora')) > 0);
  assert.equal(await bought('porvencer'), 0);
});
