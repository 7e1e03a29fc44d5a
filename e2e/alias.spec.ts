import type { Page } from '@playwright/test';

import type { PracticeBank } from './fixtures.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { logIn } from './logIn.ts';
import { touch } from './touch.ts';

async function choose(page: Page, entry: string) {
  await page.getByTestId('HomeMainButtons.buttonMoreActions').click();
  await page.getByTestId(`MoreActionsButton.${entry}`).click();
}

async function changeAlias(page: Page, alias: string) {
  await choose(page, 'changeAlias');
  await page.getByTestId('ChangeAliasModal.input').fill(alias);
  await page.getByTestId('ChangeAliasModal.accept').click();
}

async function confirm(page: Page, bank: PracticeBank, code?: string) {
  await page.getByRole('button', { name: 'Enviar código' }).click();
  await page.getByTestId('SecondFactorModal.input').fill(code ?? (await bank.code()));
  await page.getByTestId('SecondFactorModal.confirmButton').click();
}

async function expectAlias(page: Page, alias: string) {
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await choose(page, 'shareAlias');
  await expect(page.getByRole('button', { name: `Alias: ${alias}` })).toBeVisible();
}

const changes = async (bank: PracticeBank) =>
  (await bank.requests('api/v1/alias')).filter(({ method }) => method !== 'GET');

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await logIn(page);
});

test('a new alias is saved though the bank’s answer gets lost, and can be shared at once', async ({
  page,
  bank,
}) => {
  await changeAlias(page, 'mi.alias-1');
  await bank.fault({ method: 'PUT', path: 'api/v1/alias', drop: true, carriedOut: true });
  await confirm(page, bank);
  await expect(page.getByText('Tu alias fue modificado correctamente')).toBeVisible();
  await expectAlias(page, 'mi.alias-1');
});

for (const [reason, alias, code, text] of [
  ['somebody has', 'Amigo.Pesos.Lumo', undefined, /ya está en uso/],
  ['comes with a wrong code', 'mi.alias-1', '00000000', /No se pudo validar el código/],
] as const) {
  test(`a new alias that ${reason} is refused, and the old one stays`, async ({ page, bank }) => {
    await changeAlias(page, alias);
    await confirm(page, bank, code);
    await expect(page.getByText(text)).toBeVisible();
    await expectAlias(page, 'cliente.pesos.lumo');
  });
}

test('an alias that loads late appears in the open sheet', async ({ page }) => {
  const letGo = await holdBack(page, /api\/v1\/alias/, { times: 2 });
  await page.goto('/');
  await logIn(page);
  await choose(page, 'shareAlias');
  const sheet = page.getByTestId('AccountDataModal');
  await expect(sheet).toContainText('CBU');
  await expect(sheet).not.toContainText('Alias');
  letGo();
  await expect(sheet).toContainText('cliente.pesos.lumo');
});

test('a phone’s browser, which shares nothing before the finger has left, can share the alias', async ({
  page,
}) => {
  await page.addInitScript(() => {
    let isTouched = false;
    for (const type of ['touchstart', 'touchend'])
      addEventListener(type, () => (isTouched = type === 'touchstart'), { capture: true });
    const share = async ({ text }: ShareData) => {
      if (isTouched) throw new DOMException('Not pressed', 'NotAllowedError');
      document.title = `Shared: ${text}`;
    };
    Object.assign(navigator, { share, canShare: () => true });
  });
  await page.goto('/');
  await logIn(page);
  await choose(page, 'shareAlias');
  await touch(page, page.getByRole('button', { name: 'Compartir Alias: cliente.pesos.lumo' }), 100);
  await expect(page).toHaveTitle('Shared: cliente.pesos.lumo');
});

test('an alias that failed to load after the login is requested again by the sheets that show it', async ({
  page,
  bank,
}) => {
  await bank.fault({ method: 'GET', path: 'api/v1/alias', status: 500, times: 2 }); // one for each account
  await page.goto('/');
  await logIn(page);
  await expect
    .poll(async () => (await bank.requests('api/v1/alias')).filter(({ status }) => status === 500))
    .toHaveLength(2);
  await changeAlias(page, 'mi.alias-1');
  await confirm(page, bank);
  await expectAlias(page, 'mi.alias-1');
});

test('an alias that loads late replaces nothing typed, and is replaced at the bank', async ({
  page,
  bank,
}) => {
  const letGo = await holdBack(page, /api\/v1\/alias/, { times: 2 });
  await page.goto('/');
  await logIn(page);
  await changeAlias(page, 'mi.alias-1');
  const answered = page.waitForResponse(/api\/v1\/alias/);
  letGo();
  await answered;
  await confirm(page, bank);
  await expectAlias(page, 'mi.alias-1');
  expect(await changes(bank)).toMatchObject([
    { method: 'PUT', body: { currentAlias: 'cliente.pesos.lumo' } },
  ]);
});

test('neither an invalid alias nor a cancelled change is sent to the bank', async ({ page, bank }) => {
  await changeAlias(page, 'mi_alias');
  await expect(page.getByRole('checkbox', { name: /números/ })).not.toBeChecked();
  await page.getByTestId('ChangeAliasModal.input').fill('mi.alias-1');
  await page.getByTestId('ChangeAliasModal.accept').click();
  const question = page.getByRole('dialog', { name: 'Nos preocupamos por tu seguridad' });
  await question.getByRole('button', { name: 'Cancelar' }).click();
  await expect(page.getByTestId('ChangeAliasModal')).toBeHidden();
  expect(await changes(bank)).toEqual([]);
  expect(await bank.outbox()).toEqual([]);
});
