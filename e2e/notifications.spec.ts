import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { setHidden } from './setHidden.ts';
import { swipe } from './swipe.ts';

test('customers can read, delete and follow their own notifications', async ({ page, bank }) => {
  await bank.notify({ title: 'Solo para Tomás', message: 'Hola' }, 'amigo');
  await bank.notify({ title: 'Feriado', message: 'El lunes no abrimos.' });
  await bank.notify({ title: 'Tus movimientos', message: 'Mirá tus datos.', link: '/datos-usuario' });
  await bank.fault({ path: 'api/v1/user/phone', status: 500 });
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Notificaciones sin leer' }).first().click();
  const list = page.getByTestId('notificationList');
  await expect(list.getByRole('button', { name: /^Sin leer Tus movimientos/ })).toBeVisible();
  await expect(page.getByText('Solo para Tomás')).toBeHidden();
  await expectAccessible(page);

  const unread = list.getByTestId('unreadNotificationDot');
  const before = await unread.count();
  await swipe(page, list.getByText('Tus movimientos'), { x: 150 });
  await expect(unread).toHaveCount(before - 1);
  await list.getByRole('button', { name: /^Sin leer Feriado/ }).press('Enter');
  await expect(unread).toHaveCount(before - 2);
  await swipe(page, list.getByText('¡Te damos la bienvenida!'), { x: -100 });
  await inFront(page.getByTestId('welcome_trashButton')).click();
  await expect(page.getByText('¡Te damos la bienvenida!')).toBeHidden();

  // By keyboard, each message is followed by its delete button, which asks for confirmation.
  await list.getByRole('button', { name: /^Los papeles/ }).focus();
  await page.keyboard.press('Tab');
  const remove = page.getByRole('button', { name: 'Eliminar: Los papeles de tu caja de ahorro' });
  await expect(remove).toBeFocused();
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancelar' }).press('Enter');
  await expect(remove).toBeFocused();
  await remove.click({ trial: true }); // fails if the message covers the button
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Eliminar' }).press('Enter');
  await expect(page.getByText('Los papeles de tu caja de ahorro')).toBeHidden();

  await list.getByText('Tus movimientos').click();
  await expect(page.getByTestId('PersonalDataScreen')).toContainText(/\+ 54 11 \d{8}/); // the phone number, on a retry
  await page.getByTestId('Header.back').last().click();
  await page.getByTestId('Header.back').last().click();
  await page.getByTestId('notificationsBell').first().click();
  await expect(unread).toHaveCount(before - 2);
  await expect(page.getByText('¡Te damos la bienvenida!')).toBeHidden();
});

test('the bell shows a message that came while the customer was away', async ({ page, bank, request }) => {
  for (const id of ['fixed-terms', 'crypto']) await request.post(`/sandbox/inbox/${id}/read`);
  await page.clock.install();
  await page.goto('/');
  await logIn(page);
  const bell = page.getByTestId('notificationsBell').first();
  await expect(bell).toHaveAccessibleName('Notificaciones');
  await setHidden(page, true);
  await bank.notify({ title: 'Feriado', message: 'El lunes no abrimos.' });
  await page.clock.fastForward(6000);
  await setHidden(page, false);
  await expect(bell).toHaveAccessibleName('Notificaciones sin leer');
});

test('after the chat that a notification opens, the page with other contacts has a way back', async ({
  page,
  bank,
}) => {
  await bank.notify({ title: 'Hablemos', message: 'Escribinos.', link: '/intercom-chat' });
  await page.goto('/');
  await logIn(page);
  await page.getByTestId('notificationsBell').first().click();
  const chat = page.waitForEvent('popup');
  await page.getByText('Hablemos').click();
  await (await chat).close();
  const back = inFront(page.getByTestId('Header.back'));
  await inFront(page.getByRole('button', { name: 'Teléfonos útiles' })).click();
  await expect(page.getByText('Activá tu tarjeta de crédito')).toBeVisible();
  await back.click();
  await expect(inFront(page.getByRole('heading', { name: 'Contacto' }))).toBeVisible();
  await back.click();
  await expect(page.getByText('Hablemos')).toBeVisible();
});

test('from cards that a notification opens, Back leads to the notifications, and the avatar to the profile', async ({
  page,
  bank,
}) => {
  await bank.notify({ title: 'Tus tarjetas', message: 'Conocelas.', link: '/home-tarjetas' });
  await page.goto('/');
  await logIn(page);
  await page.getByTestId('notificationsBell').first().click();
  await page.getByText('Conocelas.').click();
  await expect(inFront(page.getByTestId('CardsMainScreen'))).toBeVisible();
  await inFront(page.getByTestId('Header.back')).click();
  await inFront(page.getByText('Conocelas.')).click();
  await inFront(page.getByRole('tab', { name: 'Cuentas' })).click();
  await inFront(page.getByRole('button', { name: /^Tu perfil/ })).click();
  await expect(inFront(page.getByRole('heading', { name: 'Mi cuenta' }))).toBeVisible();
});

test('the offer of a credit card replaces the notifications, and leads to its request', async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'oferta');
  await page.getByRole('button', { name: 'Notificaciones sin leer' }).first().click();
  await expect(page.getByTestId('notificationList')).toBeHidden();
  await page.getByRole('button', { name: /Pedí tu Tarjeta de Crédito/ }).click();
  await expect(page.getByTestId('BenefitsCreditCardScreen')).toBeVisible();
});
