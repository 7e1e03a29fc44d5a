import type { Page } from '@playwright/test';

import type { PracticeBank } from './fixtures.ts';
import { logIn } from './logIn.ts';

type Body = Record<string, unknown>;

/** Logs in, and returns a function that calls the bank as that customer. */
async function callsOf(page: Page, bank: PracticeBank) {
  const accounts = page.waitForRequest(/api\/v1\/account\/products/);
  await logIn(page);
  const { authorization = '' } = await (await accounts).allHeaders();
  return async (method: 'GET' | 'POST', path: string, body?: Body, headers = {}) => {
    const answer = await fetch(`${bank.url}/lumonet/api/v1/${path}`, {
      method,
      headers: { authorization, ...headers },
      ...(body && { body: JSON.stringify(body) }),
    });
    const text = await answer.text();
    if (!answer.ok) throw new Error(`${method} ${path}: ${text}`);
    return text ? JSON.parse(text) : undefined;
  };
}

/** Logs in and makes one operation of each kind with a receipt. Other journeys test the screens, so this skips them. */
export async function operateOnce(page: Page, bank: PracticeBank) {
  const call = await callsOf(page, bank);
  await call('GET', 'second-factor/send');
  const code = { 'second-factor-validation-code': await bank.code() };
  const { publicKey: publicKeyOfSecurePhone } = await call('POST', 'secure-phone', undefined, code);
  const order = (path: string, body: Body) => call('POST', path, { ...body, publicKeyOfSecurePhone });

  const products: { cbu: string; currency: string }[] = await call('GET', 'account/products');
  const [pesos, dollars] = ['ARS', 'USD'].map((wanted) => ({
    cbu: products.find(({ currency }) => currency === wanted)?.cbu,
  }));

  await order('fixed-term', {
    account: pesos,
    capital: 20_000,
    term: 45,
    rate: 29,
    instruction: 'CREDIT_ALL',
  });

  const past = await call('GET', 'transfer?page=1&pageSize=1&sinceDate=2020-01-01');
  await order('transfer', {
    amount: 1234.5,
    originReference: { reference: pesos?.cbu },
    destinationReference: { reference: past.results[0].destinationSubAccount.cbu },
  });

  const [, sale] = await call('GET', 'exchanges/rate?currency=USD');
  await order('exchanges', {
    debitAccount: pesos,
    creditAccount: dollars,
    rate: sale.intuitiveRate,
    amount: 10 * sale.intuitiveRate,
  });

  const bill = { amount: 512.25, currency: 'ARS' };
  await order('service-payments/banks_payments', {
    invoice: { company_id: '105', customer_id: '1145670000', ...bill },
    payment: { ...bill, account: { type: 'CA', number: '0123456', currency: 'ARS' } },
  });

  const { accessToken } = await call('GET', 'modo/user');
  await order('modo/create/payment', {
    accessToken,
    qr: 'lumo-qr:feria:1',
    total_amount: 750.5,
    payment_method: { type: 'ACCOUNT', cbu: pesos?.cbu },
  });

  const coins = await order('crypto/prepare-purchase-order', { symbol: 'USDC', arsAmount: 5000.75 });
  await order(`crypto/confirm-purchase-order/${coins.id}`, {});
}
