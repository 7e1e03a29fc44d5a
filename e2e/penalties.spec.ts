import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inApp } from './inApp.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

/** Earns a penalty kick by a top-up, the shortest operation. */
async function earnKick(page: Page) {
  await inFront(page.getByRole('button', { name: 'Recargas', exact: true })).click();
  await page.getByRole('button', { name: 'Nueva carga' }).click();
  await page.getByRole('button', { name: 'Zorzal', exact: true }).click();
  await page.getByTestId('AddPhoneScreen.inputNumber').fill('3515550199');
  await page.getByTestId('AddPhoneScreen.buttonContinue').click();
  await page.getByRole('button', { name: '$1.500', exact: true }).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('button', { name: 'Quiero patear' }).click();
}

async function earnAndKick(page: Page, spot: string) {
  await earnKick(page);
  await page.getByRole('radio', { name: spot }).dblclick();
}

test('going back from the goal leads home, where the kick is offered until it is taken', async ({
  page,
  bank,
}) => {
  await bank.flow('all_promotions', true);
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Empezá a usar lumo' }).click();
  await earnKick(page);
  await expect(page.getByTestId('GoalScreen')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  await page.getByRole('button', { name: 'Quiero patear' }).click();
  const letGo = await holdBack(page, /flows-status\/status$/, { times: 99 });
  await page.getByRole('radio', { name: 'Abajo al medio' }).click();
  await page.goBack();
  letGo();
  await expect(page.getByTestId('FailGoalScreen')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Quiero patear' })).toBeHidden();
});

test('every third penalty kick scores, even if the app was restarted in between', async ({ page, bank }) => {
  await bank.flow('all_promotions', true);
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Empezá a usar lumo' }).click();
  const home = page.getByRole('button', { name: 'Volver a lumo' });
  await earnAndKick(page, 'Arriba a la izquierda');
  await expect(page.getByTestId('FailGoalScreen')).toBeVisible();
  await expectAccessible(page);
  await inApp(page, 'navigationRef', 'navigate', 'HomeStack'); // as customers do who follow a link from the result
  await earnAndKick(page, 'Abajo al medio');
  await expect(page.getByTestId('FailGoalScreen')).toBeVisible();

  await page.reload();
  await logIn(page);
  await earnAndKick(page, 'Abajo al medio');
  await expect(page.getByText('Ganaste $1.500')).toBeVisible();
  await home.click();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Quiero patear' })).toBeHidden();
  const kicks = (await bank.events('engagement')).filter(({ name }) => name.includes('PENAL'));
  expect(kicks.map(({ name }) => name)).toEqual([
    'ACCION_PENAL_GOL',
    'ACCION_PENAL_ERRADO',
    'ACCION_PENAL_ERRADO',
  ]);
});
