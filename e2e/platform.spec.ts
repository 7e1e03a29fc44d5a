import { readFile } from 'node:fs/promises';
import { stripTypeScriptTypes } from 'node:module';

import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

type Facilities = {
  back: typeof import('../src/platform/back.web.ts');
  keychain: typeof import('../src/platform/keychain.web.ts');
};
/** Loads a module of `Facilities`. Only defined in the page. */
declare const load: <Name extends keyof Facilities>(name: Name) => Promise<Facilities[Name]>;

const PAGE = `<!doctype html><script>load = (name) => import('/platform/' + name)</script><button>Seguir</button>`;
const read = (file: string) => readFile(`src/platform/${file}`, 'utf8');

/** Opens an empty page that can load the browser's modules of src/platform, straight from their source. */
async function openPlatform(page: Page) {
  await page.route('**/platform/*', async (route) => {
    const name = new URL(route.request().url()).pathname.split('/').at(-1);
    const source = await read(`${name}.web.ts`).catch(() => read(`${name}.ts`));
    await route.fulfill({ contentType: 'text/javascript', body: stripTypeScriptTypes(source) });
  });
  await page.route('**/blank', (route) => route.fulfill({ contentType: 'text/html', body: PAGE }));
  await page.goto('/blank');
}

test('the keychain stores secrets encrypted, with a key that can’t be exported', async ({ page }) => {
  await openPlatform(page);
  await page.evaluate(async () => {
    const { setItem } = await load('keychain');
    await Promise.all([setItem('phone', 'ñandú-1234'), setItem('other', 'x')]); // both need the key, which doesn't exist yet
  });
  await page.reload();

  const found = await page.evaluate(async () => {
    const { getItem, removeItem } = await load('keychain');
    const before = [await getItem('phone'), await getItem('other'), await getItem('never')];

    const answer = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    const database = await answer(indexedDB.open('keychain'));
    const table = (name: string) => database.transaction(name, 'readwrite').objectStore(name);
    const entry = await answer(table('entries').get('phone'));
    const key = await answer(table('keys').get('key'));
    await answer(table('entries').put(entry, 'other'));
    const moved = await getItem('other');
    await removeItem('phone');
    return {
      before,
      stored: new TextDecoder('latin1').decode(entry.data),
      exported: await crypto.subtle.exportKey('raw', key).then(
        () => true,
        () => false,
      ),
      moved,
      removed: await getItem('phone'),
    };
  });
  expect(found).toMatchObject({
    before: ['ñandú-1234', 'x', null],
    exported: false,
    moved: null,
    removed: null,
  });
  expect(found.stored).not.toContain('1234');
});

test('the keychain works again after the browser has cut its connection', async ({ page }) => {
  await openPlatform(page);
  await page.evaluate(async () => {
    const open = indexedDB.open.bind(indexedDB);
    const connections: IDBOpenDBRequest[] = [];
    indexedDB.open = (...database) => {
      const connection = open(...database);
      connections.push(connection);
      return connection;
    };
    const { setItem } = await load('keychain');
    await setItem('phone', 'old');
    for (const { result } of connections) result.close(); // as Safari does in the background
    await setItem('phone', 'new');
  });
  await page.reload();
  expect(await page.evaluate(async () => (await load('keychain')).getItem('phone'))).toBe('new');
});

test('Back calls the latest handler, and leaves the page when there is none', async ({ page }) => {
  await page.goto('/sandbox/chat');
  await openPlatform(page);
  await page.evaluate(async () => {
    const { onBack, setStepBack } = await load('back');
    const taken: string[] = [];
    let screens = 1;
    setStepBack(() => screens-- > 0 && taken.push('step') > 0);
    const releases = [onBack(() => taken.push('below')), onBack(() => taken.push('top'))];
    const dialog = document.createElement('dialog');
    dialog.oncancel = () => taken.push('modal');
    document.body.append(dialog);
    dialog.showModal();
    Object.assign(window, { taken, release: () => releases.pop()?.() });
  });
  const taken = () => page.evaluate(() => (window as unknown as { taken: string[] }).taken.join());
  const release = () => page.evaluate(() => (window as unknown as { release: () => void }).release());

  await page.keyboard.press('Shift'); // browsers let a page take Back only once somebody has touched it
  await page.goBack();
  await expect.poll(taken).toBe('modal');
  await page.goBack();
  await page.keyboard.press('Escape');
  await expect.poll(taken).toBe('modal,top,top');
  await release();
  await page.goBack();
  await expect.poll(taken).toBe('modal,top,top,below');
  await release();
  await page.goBack();
  await expect.poll(taken).toBe('modal,top,top,below,step');
  expect(page.url()).toContain('/blank');
  await page.goBack();
  await expect(page).toHaveURL(/chat/);
});
