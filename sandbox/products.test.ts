import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { MepHistoryPage, MepTenure } from '../src/services/DollarMepService.types.ts';
import { timeOf } from './frame/calendar.ts';
import { toCents } from './frame/money.ts';
import { openBank } from './testing/openBank.ts';
import { type Spending, spender, spendings } from './testing/spendings.ts';

const bank = await openBank();
const { current, customer, reset, emailed, daysLater, balance } = bank;
beforeEach(reset);

test('every order refuses an amount that isn’t a number', async () => {
  const before = [balance('cliente', 'ARS'), balance('cliente', 'USD')];
  const isAmount = /amount|capital/i;
  const mistakes: ((amount: unknown) => unknown)[] = [String, () => true, (amount) => [amount]];
  for (const [name, spending] of Object.entries<Spending>(spendings))
    for (const wrongly of mistakes) {
      const me = spender(bank, 'cliente', 5_000);
      const [path, order] = await spending({ ...me, amount: wrongly(me.amount) as number });
      const body = Object.fromEntries(
        Object.entries(order).map(([field, value]) => [field, isAmount.test(field) ? wrongly(value) : value]),
      );
      const answer = await me.call('POST', path, { ...body, secondFactorToken: emailed('cliente') });
      assert.equal(typeof answer, 'string', `${name}, ${JSON.stringify(body)}`);
      assert.deepEqual([balance('cliente', 'ARS'), balance('cliente', 'USD')], before, name);
    }
});

test('bought dollars wait for a business day before they reach the account', async () => {
  const call = customer('cliente');
  const [pesos, dollars] = [balance('cliente', 'ARS'), balance('cliente', 'USD')];
  const { price: rate } = await call('GET', 'investments/dolar-mep/purchase-price');
  const buy = (body: object) =>
    call('POST', 'investments/dolar-mep/buy-dollars', { debitAmount: 50_000, termType: 'SPOT', ...body });
  assert.equal(await buy({ rate }), 'INVALID_TOKEN');
  assert.equal(await buy({ rate: rate - 5 }), 'UNEXPECTED_RATE_VARIATION');
  assert.equal(await buy({ rate, secondFactorToken: emailed('cliente') }), undefined);
  assert.equal(balance('cliente', 'ARS'), pesos - 5_000_000);

  const [{ quantityTitles: quantityTitle, creditAmount }] = await call(
    'GET',
    'investments/dolar-mep/tenure?account=7123456',
  );
  const credit = (secondFactorToken?: string) =>
    customer('cliente')('POST', 'exchanges/dollar-mep/credit', {
      creditAmount,
      quantityTitle,
      termType: 'SPOT',
      secondFactorToken,
    });
  assert.equal(await credit(emailed('cliente')), 'TENURE_IS_IN_PARKING');
  daysLater(4);
  assert.equal(await credit(emailed('cliente')), undefined);
  daysLater(1);
  assert.deepEqual(await customer('cliente')('GET', 'investments/dolar-mep/tenure?account=7123456'), []);
  assert.equal(balance('cliente', 'USD'), dollars + Math.round(creditAmount * 100));
});

test('all past purchases of dollars have a matching movement, and none is in the future', async () => {
  const { ledger, clock } = current();
  for (const username of ['inversora', 'sincomprobar', 'cliente']) {
    const path = 'exchanges/dollar-mep/history?page=1&pageSize=100';
    const { results }: MepHistoryPage = await customer(username)('GET', path);
    const movements = ledger.of(username).flatMap((account) => account.movements);
    assert.ok(results.length > 0);
    for (const { ticketId, amount, operation } of results) {
      const movement = movements.find(({ transactionNum }) => transactionNum === ticketId);
      assert.deepEqual([Math.abs(movement?.amount ?? 0), movement?.at], [toCents(amount), operation.created]);
      assert.ok(operation.created <= timeOf(clock.now()));
    }
  }
});

test('of two equal purchases, the one that is ready is credited, and customers can’t buy without permission', async () => {
  const buy = async (dollars: number) => {
    const call = customer('cliente');
    const { price: rate } = await call('GET', 'investments/dolar-mep/purchase-price');
    return call('POST', 'investments/dolar-mep/buy-dollars', {
      debitAmount: Math.round(rate * dollars * 100) / 100,
      rate,
      termType: 'SPOT',
      secondFactorToken: emailed('cliente'),
    });
  };
  assert.equal(await buy(100), undefined);
  assert.equal(await buy(99.94), undefined); // the same number of bonds
  daysLater(5);
  assert.equal(await buy(100), undefined);
  const credit = (creditAmount: number) =>
    customer('cliente')('POST', 'exchanges/dollar-mep/credit', {
      creditAmount,
      quantityTitle: 150,
      termType: 'SPOT',
      secondFactorToken: emailed('cliente'),
    });
  assert.equal(await credit(99.94), undefined);
  assert.equal(await credit(99.94), 'UNEXPECTED_TITLES_AMOUNT');
  assert.equal(await credit(100), undefined);
  assert.equal(await credit(100), 'TENURE_IS_IN_PARKING');
  current().switchedOn.add('investingWithdrawn');
  assert.equal(await buy(100), 'USER_DISABLED_FOR_EXCHANGE_OPS');
});

test('with the automatic credit, all bought dollars reach the account', async () => {
  const path = 'investments/dolar-mep/tenure?account=7245780';
  const tenures: MepTenure[] = await customer('inversora')('GET', path);
  const before = balance('inversora', 'USD');
  await customer('inversora')('POST', 'investments/dolar-mep/automatic', { automatic: true });
  daysLater(5);
  assert.deepEqual(await customer('inversora')('GET', path), []);
  const bought = tenures.reduce((sum, { creditAmount }) => sum + Math.round(creditAmount * 100), 0);
  assert.equal(balance('inversora', 'USD') - before, bought);
});

test('a purchase of dollars is refused if the account can’t receive them', async () => {
  const owner = 'dolarbloqueado';
  const call = customer(owner);
  const [pesos, dollars] = [balance(owner, 'ARS'), balance(owner, 'USD')];
  const [debitAccount, creditAccount] = (['ARS', 'USD'] as const).map((currency) =>
    current().ledger.find({ owner, currency }),
  );
  const { price: rate } = await call('GET', 'investments/dolar-mep/purchase-price');
  for (const [path, order] of [
    ['exchanges', { amount: 146_500, rate: 1465, debitAccount, creditAccount }],
    ['investments/dolar-mep/buy-dollars', { debitAmount: 50_000, rate, termType: 'SPOT' }],
  ] as const)
    assert.equal(await call('POST', path, { ...order, secondFactorToken: emailed(owner) }), 'CREDIT_BLOCKED');
  assert.deepEqual([balance(owner, 'ARS'), balance(owner, 'USD')], [pesos, dollars]);
});

test('an offered card can be requested, is delivered, and works once the customer has activated it', async () => {
  const { cuil, documentNumber: number } = current().customer({ username: 'oferta' });
  const cards = () => customer('oferta')('GET', `credit-cards?cuil=${cuil}&core-account-number=0765123`);
  const order = {
    document: { type: 'DNI', number },
    coreAccountNumber: '0765123',
    segment: 'STANDARD',
    deliveryAddressType: 'REAL',
  };
  const ask = (change = {}) => customer('oferta')('POST', 'credit-cards', { ...order, ...change });
  assert.equal(await ask({ segment: 'GOLD' }), 'PRODUCT_NOT_FOUND');
  assert.equal(await ask(), undefined);
  assert.equal(await ask({ segment: 'BLACK' }), 'REQUEST_IN_PROCESS');

  daysLater(4);
  const [{ status, detail }] = await cards();
  assert.equal(status, 'PENDING_ACTIVATION');
  const activate = (lastFourDigits: string) =>
    customer('oferta')('PUT', 'credit-cards/credit-card-active', { lastFourDigits });
  assert.equal(await activate('0000'), 'CARD_NOT_FOUND');
  assert.equal(await activate(detail.mask.slice(-4)), undefined);
  assert.equal(await activate(detail.mask.slice(-4)), 'CARD_SERVICES-409');
});

test('a loan requires a token for the e-mail and one for the phone, each valid once', async () => {
  const call = customer('cliente');
  const before = balance('cliente', 'ARS');
  const { allowDues: dueCount, operationType } = (await call('GET', 'loan/bounds?accountNumber=0123456')).at(
    -1,
  );
  const loan = {
    account: { accountNumber: '0123456' },
    loanData: { amount: 300_000, dueCount, operationType },
  };
  const { codes } = current();
  const [email, sms] = [codes.prove('cliente', 'EMAIL'), codes.prove('cliente', 'SMS')];
  assert.equal(await call('POST', 'loan', loan), 'INVALID_TOKEN');
  assert.equal(await call('POST', 'loan', loan, { 'x-2fa': `${email};${sms}` }), undefined);
  assert.equal(await call('POST', 'loan', loan, { 'x-2fa': `${email};${sms}` }), 'INVALID_TOKEN');
  assert.equal(balance('cliente', 'ARS'), before + 30_000_000 - 360_000); // the stamp tax
});

test('a transfer moves its exact amount or, if it is refused, nothing', async () => {
  const call = customer('cliente');
  const cbuOf = (owner: string, currency: 'ARS' | 'USD' = 'ARS') =>
    current().ledger.find({ owner, currency }).cbu;
  const send = async (amount: number, to: string, from = cbuOf('cliente')) =>
    call('POST', 'transfer', {
      amount,
      concept: 'OTHERS',
      originReference: { reference: from },
      destinationReference: { reference: to },
      secondFactorToken: emailed('cliente'),
    });

  const before = balance('cliente', 'ARS');
  for (const [code, amount, to, from] of [
    ['INVALID_AMOUNT', 0.001, cbuOf('amigo')],
    ['INVALID_AMOUNT', -5, cbuOf('amigo')],
    ['INSUFICIENT_BALANCE', before / 100 + 0.01, cbuOf('amigo')],
    ['CURRENCIES_NOT_MATCH', 10, cbuOf('amigo', 'USD')],
    ['CBU_NOT_EXISTS', 10, 'nadie'],
    ['CBU_INVALID', 10, cbuOf('cliente')],
    ['TRANSFER_BLOQUED_ERROR', 10, 'cuenta.cerrada'],
    ['DESTINATION_RESTRICTED_OPERATION', 10, 'dolares.agotados', cbuOf('cliente', 'USD')],
    ['ACCOUNT_NOT_FOUND', 10, cbuOf('cliente'), cbuOf('amigo')],
  ] as const) {
    assert.equal(await send(amount, to, from), code);
  }
  assert.equal(balance('cliente', 'ARS'), before);

  const friends = balance('amigo', 'ARS');
  const { token } = await send(1234.5, 'Amigo.Pesos.LUMO');
  assert.equal(balance('cliente', 'ARS'), before - 123_450);
  assert.equal(balance('amigo', 'ARS'), friends + 123_450);
  const { available } = await call(
    'GET',
    `account/${current().ledger.find({ owner: 'cliente', currency: 'ARS' }).token}/limit?limitType=TRANSFER`,
  );
  assert.equal(available, 1_500_000 - 1234.5);
  assert.equal(
    await customer('amigo')('POST', 'template/transfer-ticket-app', { token }),
    'TRANSFER_NOT_FOUND',
  );
});

test('cash can be ordered within the daily limit, for a saved contact, who gets the PIN', async () => {
  const call = customer('efectivo');
  const { cbu, token } = current().ledger.find({ owner: 'efectivo' });
  const self = { documentNumber: '32109845' };
  const order = (amount: number, body: object = {}) =>
    call('POST', 'extractions', { amount, debitAccount: { cbu }, extractionContact: self, ...body });

  assert.deepEqual(await call('GET', `account/${token}/limit?limitType=EXTRACTION`), {
    operationLimit: 10_000,
    used: 4000,
    available: 10_000,
  });
  assert.equal(await order(6001), 'EXTRACTION_EXCEED_LIMIT');
  assert.equal(await order(6000), 'INVALID_TOKEN');
  assert.equal(await order(99), 'INVALID_AMOUNT');

  // One code confirms both steps of the operation, and neither of them twice.
  const secondFactorToken = emailed('efectivo');
  const ana = { name: 'Ana', lastName: 'Paz', documentNumber: '30111222', email: 'ana@correo.example' };
  const extractionContact = { ...ana, email: 'thief@correo.example' };
  assert.equal(await order(1000, { extractionContact, secondFactorToken }), 'EXTRACTION_CONTACT_NOT_FOUND');
  const add = () =>
    call('POST', 'extraction/contacts', { ...ana, tokenValidate: { token: secondFactorToken } });
  assert.equal((await add()).active, true);
  assert.equal(await add(), 'EXTRACTION_CONTACT_ALREADY_EXISTS');
  assert.equal(await order(6000, { extractionContact, secondFactorToken }), undefined);
  assert.match(JSON.stringify(current().outbox.messages[0]), /"ana@correo.example".*PIN es \d{4}.*6\.000,00/);
  assert.equal(balance('efectivo', 'ARS'), 4_400_000);

  const { results } = await call(
    'GET',
    'extractions/history?dateFrom=2000-01-01&dateTo=2999-01-01&page=1&pageSize=1',
  );
  assert.deepEqual([results.length, results[0].amount], [1, 6000]);
});

test('the price chart of a coin’s last day agrees with the change that the bank reports', async () => {
  const call = customer('cliente');
  const [{ symbol, rate, assetVariation }] = await call('GET', 'crypto/rates');
  const points = await call('GET', `crypto/historical/prices/${symbol}?period=DAILY`);
  const [first, last] = [points[0], points.at(-1)].map(({ averagePrice }) => Number(averagePrice));
  const change = Number(`${assetVariation.tendencyIndicator}${assetVariation.percentage}`);
  assert.ok(Math.abs(((last ?? 0) / (first ?? 1) - 1) * 100 - change) < 0.02);
  assert.ok(Math.abs((last ?? 0) / Number(rate) - 1) < 0.0001);
});

test('a purchase of coins is followed by a notification that leads to them', async () => {
  const call = customer('cliente');
  current().inboxOf('cliente').length = 0;
  const { id } = await call('POST', 'crypto/prepare-purchase-order', { symbol: 'BTC', arsAmount: 1000 });
  await call('POST', `crypto/confirm-purchase-order/${id}`);
  assert.match(current().inboxOf('cliente')[0]?.link ?? '', /\/cripto$/);
});
