import { drawCode } from './camera/drawCode.ts';
import { seeing } from './camera/film.ts';
import { expect, test } from './fixtures.ts';

const QR = `00020101021143530016com.ejemplo.pagos0129https://qr.ejemplo.com.ar/4415204549953030325802AR5917KIOSCO DE MUESTRA6004CABA63041F2A`;
const EAN = '7790001000019';

test.use({ app: 'dist-gallery' });
test.use(
  seeing({ width: 1280, height: 960 }, () => Promise.all([drawCode(EAN, 'EAN13'), drawCode(QR, 'QRCode')])),
);

test('the scanner reads QR codes, and any other kind if asked', async ({ page }, info) => {
  await page.goto('/?section=codes');
  const seen = page.getByTestId('seen');
  await expect(seen).toHaveText(/./, { timeout: 30_000 }); // the camera and its reader have to start first
  await page.screenshot({ path: info.outputPath('code.png') });
  const texts = new Set<string>();
  for (const end = Date.now() + 2000; Date.now() < end; ) texts.add((await seen.textContent()) ?? '');
  expect([...texts]).toEqual([QR]);

  await page.getByRole('button', { name: 'Todos los códigos' }).click();
  await expect(seen).toHaveText(EAN);
  await expect(seen).toHaveText(QR);
});
