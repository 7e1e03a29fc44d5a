import { readdir } from 'node:fs/promises';

import { chromium as browsers, type CDPSession, type Page } from '@playwright/test';

import { startBank } from '../sandbox/serving/startBank.ts';
import { chromium, quietly } from './chromium.ts';

/**
 * `npm run bench` measures the exported app as on a slow phone or with a slow network. Every file in scripts/bench
 * exports a `Bench`; `npm run bench start` runs only start.ts.
 */
export type Bench = {
  title: string;
  /** The factor by which the processor is slowed down. Default: 4. */
  slowed?: number;
  /** Measures once, in a new browser without a cache. */
  measure(tools: { page: Page; devtools: CDPSession; url: string }): Promise<Reading[]>;
};
export type Reading = { what: string; value: number; unit: string; atMost?: number };

const RUNS = 5;
const SLOWED = 4;

const bank = await startBank();
const noGame = { flow: 'all_promotions', enabled: false }; // the game's sheet would cover the home
await fetch(`${bank.url}/sandbox/flows`, { method: 'POST', body: JSON.stringify(noGame) });
const browser = await browsers.launch({ executablePath: chromium(), args: quietly });
const folder = new URL('./bench/', import.meta.url);
const asked = process.argv.slice(2);
for (const file of await readdir(folder)) {
  if (asked.length > 0 && !asked.includes(file.replace('.ts', ''))) continue;
  const benches = Object.values<Bench>(await import(new URL(file, folder).href));
  for (const bench of benches) await run(bench);
}
await browser.close();
bank.stop();

async function run({ title, slowed = SLOWED, measure }: Bench) {
  const runs: Reading[][] = [];
  while (runs.length < RUNS) {
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      isMobile: true,
      hasTouch: true,
      locale: 'es-AR',
    });
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowed });
    runs.push(await measure({ page, devtools, url: bank.url }));
    await context.close();
  }

  const processor = slowed > 1 ? `processor slowed ${slowed} times, ` : '';
  console.log(`\n${title} (${processor}middle of ${RUNS} runs)`);
  for (const [index, { what, unit, atMost }] of (runs[0] ?? []).entries()) {
    const values = runs.map((readings) => readings[index]?.value ?? 0).toSorted((a, b) => a - b);
    const middle = Math.round(values[Math.floor(RUNS / 2)] ?? 0);
    const isTooMuch = atMost !== undefined && middle > atMost;
    const limit = atMost === undefined ? '' : `${isTooMuch ? '✗' : '✓'} at most ${atMost}`;
    console.log(`  ${what.padEnd(34)}${String(middle).padStart(7)} ${unit.padEnd(4)}${limit}`);
    if (isTooMuch) process.exitCode = 1;
  }
}
