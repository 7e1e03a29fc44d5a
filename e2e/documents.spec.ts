import type { Page } from '@playwright/test';

import { seeing } from './camera/film.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { openInvestments } from './openInvestments.ts';

const payslip =
  '<svg viewBox="0 0 4 3"><rect width="4" height="3" fill="#fff" /><path d="M1 1H3M1 2H2" /></svg>';
test.use(seeing({ width: 1280, height: 960 }, async () => [payslip]));

const SUBMISSIONS = 'api/v1/submissions';
const pdf = (name: string, size = 100) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.concat([Buffer.from('%PDF-1.7'), Buffer.alloc(size - 8)]),
});

async function openForm(page: Page) {
  await openInvestments(page, 'sindolares');
  await inFront(page.getByRole('button', { name: 'Enviar documentación' })).click();
}

async function answer(page: Page, question: string, option: string) {
  await inFront(page.getByText(question)).click();
  await inFront(page.getByRole('button', { name: option })).click();
}

async function attachFile(page: Page, question: string, file: ReturnType<typeof pdf>) {
  await answer(page, question, 'Recibo de sueldo');
  const chooser = page.waitForEvent('filechooser');
  await inFront(page.getByRole('button', { name: 'Subir archivo' })).click();
  await (await chooser).setFiles(file);
}

async function answerQuestions(page: Page) {
  await page.getByRole('button', { name: 'Cerrar' }).click(); // the notice of what to have at hand
  await answer(page, '¿De qué trabajás?', 'Relación de dependencia');
  await answer(page, '¿Cuánto ganás por mes?', 'Hasta $ 1.000.000');
}

const sendIt = async (page: Page) => {
  await page.getByTestId('DIADocFormScreen.continue').click();
  await page.getByTestId('DIAConfirmScreen.continue').click();
  await page.getByTestId('DiaTyCScreen.checkbox').click();
  await page.getByTestId('DiaTyCScreen.confirm').click();
};

test('the form for documents opens even if the app’s texts failed to load at the start', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/tooltip', drop: true, times: 2 }); // once at the start, once at the login
  await openForm(page);
  await expect(page.getByRole('heading', { name: 'Documentación requerida' })).toBeVisible();
});

test('a photo and two files are sent as documentation, and not asked for again', async ({ page, bank }) => {
  await openForm(page);
  await answerQuestions(page);
  await answer(page, 'Adjuntá tus comprobantes', 'Recibo de sueldo');
  await inFront(page.getByRole('button', { name: 'Tomar foto' })).click();
  await page.getByTestId('PhotoCamera.button.take').click();
  await page.getByTestId('PhotoCamera.button.confirm').click();
  await attachFile(page, 'Adjuntar otra documentación', pdf('octubre.pdf'));
  const fromPhone = {
    name: 'noviembre.heic',
    mimeType: 'image/heic',
    buffer: Buffer.from('\0\0\0\x18ftypheic'),
  };
  await attachFile(page, 'Adjuntar otra documentación', fromPhone);
  await expect(page.getByText('noviembre.heic')).toBeVisible();
  await expect(page.getByTestId('AddNewAttach')).toBeHidden();
  await expectAccessible(page);

  await sendIt(page);
  await expect(page.getByText('¡Enviaste tu documentación')).toBeVisible();
  const [sent] = await bank.requests(SUBMISSIONS);
  expect(sent).toMatchObject({
    body: {
      formType: 'DollarMEP',
      answers: [
        { questionId: 'occupation', label: 'Relación de dependencia' },
        { questionId: 'income' },
        { questionId: 'proof', file: { type: 'image/jpeg', name: 'Foto sacada desde Lumo' } },
        { questionId: 'proof', file: { name: 'octubre.pdf', size: 100 } },
        { questionId: 'proof', file: { name: 'noviembre.heic' } },
      ],
    },
  });

  await page.getByRole('button', { name: 'Aceptar' }).click();
  await inFront(page.getByRole('button', { name: 'Inversiones', exact: true })).click();
  await expect(page.getByTestId('yellowCardAlert')).toContainText('Estamos analizando tu documentación');
  await expect(page.getByRole('button', { name: 'Enviar documentación' })).toBeHidden();
});

test('a file may have 5 MB, and no byte more, but must not be empty', async ({ page }) => {
  await openForm(page);
  await answerQuestions(page);
  await attachFile(page, 'Adjuntá tus comprobantes', pdf('enorme.pdf', 5_242_881));
  await expect(page.getByText('Tamaño invalido')).toBeVisible();
  await expect(page.getByText('Tamaño invalido')).toBeHidden();
  await attachFile(page, 'Adjuntá tus comprobantes', { ...pdf('vacio.pdf'), buffer: Buffer.alloc(0) });
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByTestId('DIADocFormScreen.continue')).toBeDisabled();
  await attachFile(page, 'Adjuntá tus comprobantes', pdf('grande.pdf', 5_242_880));
  await expect(page.getByTestId('DIADocFormScreen.continue')).toBeEnabled();
});

test('documents can be sent again without a new declaration, and count as sent though the answer gets lost', async ({
  page,
  bank,
}) => {
  await openForm(page);
  await answerQuestions(page);
  await attachFile(page, 'Adjuntá tus comprobantes', pdf('octubre.pdf'));
  await bank.fault({ method: 'POST', path: SUBMISSIONS, status: 503 });
  await sendIt(page);
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await bank.flow('mep_doc_in_app', false);
  await page.getByTestId('Header.back').last().click();
  await expect(inFront(page.getByText('octubre.pdf'))).toBeVisible(); // nothing entered is lost
  await page.getByTestId('DIADocFormScreen.continue').click();
  await bank.fault({ method: 'POST', path: SUBMISSIONS, drop: true, carriedOut: true });
  await page.getByTestId('DIAConfirmScreen.continue').click();
  await expect(page.getByText('¡Enviaste tu documentación')).toBeVisible();
});

test('changed documents don’t count as sent if the bank is checking the earlier ones', async ({
  page,
  bank,
}) => {
  await openForm(page);
  await answerQuestions(page);
  await attachFile(page, 'Adjuntá tus comprobantes', pdf('octubre.pdf'));
  const lookLater = { method: 'GET', path: SUBMISSIONS, times: 99, status: 503 };
  await bank.fault({ method: 'POST', path: SUBMISSIONS, drop: true, carriedOut: true, next: lookLater });
  await sendIt(page);
  await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible({ timeout: 40_000 });
  await bank.heal();
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await page.getByTestId('Header.back').last().click();
  await attachFile(page, 'Adjuntar otra documentación', pdf('noviembre.pdf'));
  await page.getByTestId('DIADocFormScreen.continue').click();
  await page.getByTestId('DIAConfirmScreen.continue').click();
  await expect(
    page.getByText('El banco ya está analizando la documentación que enviaste antes.'),
  ).toBeVisible();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
});

test('a form with a question that the app can’t ask leads to the web form', async ({ page, bank }) => {
  const question = { id: '1', title: '¿Desde cuándo?', type: 'DATE', details: { title: '', options: [] } };
  const body = { title: 'Contanos de tus ingresos', questions: [question] };
  await bank.fault({ path: 'api/v1/requisites-forms/DollarMEP', status: 200, body, delayMs: 1000 });
  await openForm(page);
  await expect(page.getByRole('heading', { name: 'Documentación requerida' })).toBeVisible();
  await expect(page.getByText('¿Qué tipo de documentación')).toBeVisible();
  await expect(page.getByTestId('DIADocFormScreen.continue')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('yellowCardAlert')).toBeVisible();
});

test('if documents can’t be sent from the app, it leads to the web form', async ({ page, bank }) => {
  await bank.flow('mep_doc_in_app', false);
  await openForm(page);
  await expect(page.getByText('¿Qué tipo de documentación')).toBeVisible();
  expect(await bank.requests('api/v1/requisites-forms/DollarMEP')).toEqual([]);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('yellowCardAlert')).toBeVisible();
});
