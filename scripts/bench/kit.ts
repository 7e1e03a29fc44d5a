import { execSync } from 'node:child_process';

import type { CDPSession, Page } from '@playwright/test';

import { startBank } from '../../sandbox/serving/startBank.ts';
import type { Bench } from '../bench.ts';

let gallery: Promise<string> | undefined;

async function serveGallery(): Promise<string> {
  execSync('npm run export:gallery', { stdio: 'pipe' });
  const bank = await startBank({ app: 'dist-gallery' });
  bank.process.unref();
  bank.process.channel?.unref();
  return bank.url;
}

async function open(page: Page, section: string) {
  gallery ??= serveGallery();
  await page.goto(`${await gallery}/?section=${section}`);
}

/** Returns a percentile of the values: with `part` 0.95, only 5 % of them are higher. */
const share = (values: number[], part: number) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * part) - 1] ?? 0;

/** Swipes up quickly, over most of the page's height. */
async function fling(devtools: CDPSession) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] });
  await touch('touchStart', 780);
  for (let y = 760; y > 240; y -= 60) await touch('touchMove', y);
  await touch('touchEnd');
}

export const typing: Bench = {
  title: 'Typing into a form with 200 rows below',
  async measure({ page }) {
    await open(page, 'form');
    const field = page.getByTestId('reference');
    await field.tap();
    await page.evaluate(() => {
      const { port1, port2 } = new MessageChannel();
      const strokes: number[] = [];
      let pressed = 0;
      // A message that is sent in an animation frame arrives once the frame is painted.
      port2.onmessage = () => strokes.push(performance.now() - pressed);
      const note = ({ timeStamp }: Event) => {
        pressed = timeStamp;
        requestAnimationFrame(() => port1.postMessage(''));
      };
      addEventListener('keydown', note, { capture: true });
      Object.assign(window, { strokes });
    });
    for (const letter of 'Expensas de octubre y noviembre') {
      await page.keyboard.press(letter);
      await page.waitForTimeout(60);
    }
    const strokes = await page.evaluate(() => (window as unknown as { strokes: number[] }).strokes);
    return [
      { what: 'from key stroke to paint', value: share(strokes, 0.5), unit: 'ms' },
      { what: 'the slowest 5 %', value: share(strokes, 0.95), unit: 'ms' },
    ];
  },
};

export const scrolling: Bench = {
  title: 'Scrolling through 2,000 rows',
  async measure({ page, devtools }) {
    await open(page, 'lists');
    await page.getByRole('button', { name: '2.000 filas' }).tap();
    await page.getByText('Comprobante 1', { exact: true }).waitFor();
    await page.waitForTimeout(500);
    await page.evaluate(() => {
      const frames: number[] = [];
      let last = performance.now();
      const count = () => {
        const now = performance.now();
        frames.push(now - last);
        last = now;
        requestAnimationFrame(count);
      };
      requestAnimationFrame(count);
      Object.assign(window, { frames });
    });
    for (let swipes = 0; swipes < 8; swipes++) {
      await fling(devtools);
      await page.waitForTimeout(600);
    }
    const frames = await page.evaluate(() => (window as unknown as { frames: number[] }).frames);
    return [
      { what: 'a frame', value: share(frames, 0.5), unit: 'ms' },
      { what: 'the slowest 5 %', value: share(frames, 0.95), unit: 'ms', atMost: 25 },
    ];
  },
};
