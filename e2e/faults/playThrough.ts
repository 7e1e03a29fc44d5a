import type { Browser, Page } from '@playwright/test';

import type { Fault, LoggedRequest } from '../../sandbox/doors.ts';
import type { PracticeBank } from '../fixtures.ts';
import { fillLogin, logIn } from '../logIn.ts';
import type { Ask, Journey, Place, Step } from './Journey.ts';
import { button, press, SOON } from './steps.ts';

/** On every screen, after the journey's own steps. */
const anywhere: Step[] = [
  { at: (place) => place.getByTestId('LoginScreen.buttonLogin'), act: (found) => fillLogin(found.page()) },
];
/** When there is nothing else to do. */
const waysOn = [
  button('Reintentar'),
  { ...button('Reintentar'), at: (place: Place) => place.getByText(/^(Reintentar|Enviar otro)$/) },
  press('Header.back'),
  button(/^(Cerrar|Volver|Aceptar|Continuar)$/),
];

/** Waits so long for something that turns, or for anything to do. */
const PATIENCE_MS = 20_000;
const LONGEST_MS = 90_000;
const OFTEN_ENOUGH = 6;

export type Call = Pick<LoggedRequest, 'method' | 'path'> & { nth: number };
export type Outcome = { told: string[]; shortcomings: string[]; calls: Call[] };

/**
 * Something moves for ever and can be seen, on the topmost sheet if there is one: a loader, or the grey place of what
 * is on its way.
 */
const isWaiting = (page: Page) =>
  page
    .evaluate(() => {
      const top = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document;
      return document.getAnimations().some(({ effect }) => {
        const { target } = effect as KeyframeEffect;
        const isEndless = effect?.getTiming().iterations === Number.POSITIVE_INFINITY;
        const isSeen = target?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
        return isEndless && isSeen && top.contains(target);
      });
    })
    .catch(() => true); // the app is starting again

/** What can be touched: the topmost sheet, or else the page. */
async function reachable(page: Page): Promise<{ place: Place; isSheet: boolean }> {
  const sheet = page.locator('dialog[open]').last();
  return (await sheet.count()) > 0 ? { place: sheet, isSheet: true } : { place: page, isSheet: false };
}

async function tryStep({ at, act }: Step, place: Place, bank: PracticeBank) {
  const found = at(place).locator('visible=true').last();
  if ((await found.count()) === 0 || !(await found.isEnabled(SOON).catch(() => false))) return false;
  return act(found, bank).then(
    () => true,
    () => false,
  );
}

/**
 * A patient customer goes through a journey in a browser of its own: answers what the screen asks, closes what it tells,
 * tries again, and goes back when nothing else is left. One call goes wrong, or none.
 */
export async function playThrough(
  browser: Browser,
  bank: PracticeBank,
  { steps, end, fromLogin, held }: Journey,
  wrong?: { call: Call; fault: Fault },
): Promise<Outcome> {
  await bank.reset();
  const context = await browser.newContext();
  const page = await context.newPage();
  const told: string[] = [];
  const shortcomings: string[] = [];
  const fallShort = (what: string) => shortcomings.includes(what) || shortcomings.push(what);
  page.on('pageerror', (error) => fallShort(`crash: ${error}`));
  let authorization = '';
  let underWay = 0;
  let lastCall = Date.now();
  page.on('request', (request) => {
    const sent = request.headers().authorization;
    if (sent?.startsWith('Bearer')) authorization = sent;
    underWay += 1;
  });
  const hasEnded = () => {
    underWay -= 1;
    lastCall = Date.now();
  };
  page.on('requestfinished', hasEnded);
  page.on('requestfailed', hasEnded);
  /** Until the app has asked the bank for all that it wants for now. */
  const quiet = async () => {
    const until = Date.now() + PATIENCE_MS;
    while ((underWay > 0 || Date.now() - lastCall < 700) && Date.now() < until)
      await page.waitForTimeout(100);
  };
  /** Asks the bank past the fault that may still wait for the app. */
  const ask: Ask = async (path) => {
    const doors = `${bank.url}/sandbox/faults`;
    const waiting = (await (await fetch(doors)).json()) as Fault[];
    await fetch(doors, { method: 'DELETE' });
    const answer = await fetch(`${bank.url}/lumonet/api/v1/${path}`, { headers: { authorization } });
    for (const fault of waiting) await bank.fault(fault);
    return answer.json();
  };
  const count = async () => (held ? (await held(ask)).length : 0);

  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
  if (!fromLogin) {
    await page.goto('/');
    await logIn(page);
    await quiet();
  }
  const before = (await bank.requests()).length;
  if (wrong) {
    const { method, path, nth } = wrong.call;
    if (nth > 1) await bank.fault({ method, path, times: nth - 1 }); // these go well
    await bank.fault({ ...wrong.fault, method, path });
  }
  if (fromLogin) await page.goto('/');

  const begun = Date.now();
  let lastStep = begun;
  const taken = new Map<Step, number>();
  const takeOne = async (some: Step[], place: Place) => {
    for (const step of some) {
      const times = taken.get(step) ?? 0;
      if (times >= OFTEN_ENOUGH || !(await tryStep(step, place, bank))) continue;
      taken.set(step, times + 1);
      lastStep = Date.now();
      return true;
    }
    return false;
  };
  /** Reads the sheet that tells something, if one is up. */
  const hears = async () => {
    const { place, isSheet } = await reachable(page);
    const alert = place.getByRole('alert').locator('visible=true').last();
    if (!isSheet || (await alert.count()) === 0) return false;
    const words = (await alert.innerText(SOON).catch(() => '')).replace(/\s+/g, ' ');
    if (words && told.at(-1) !== words) told.push(words);
    const isHonest = /No sabemos si/.test(words);
    if (!isHonest && (await count()) > 0) fallShort(`failure shown though it was carried out: ${words}`);
    return true;
  };
  while (!(await end(page).isVisible())) {
    await page.waitForTimeout(300);
    const idle = Date.now() - lastStep;
    const isTurning = await isWaiting(page);
    if (idle > PATIENCE_MS || Date.now() - begun > LONGEST_MS) {
      fallShort(isTurning ? 'endless loader' : 'no way on');
      break;
    }
    if (isTurning) continue;
    if (await hears()) {
      await takeOne([button('Cerrar'), button(/./)], (await reachable(page)).place);
      continue;
    }
    const { place, isSheet } = await reachable(page);
    if (await takeOne([...steps, ...(isSheet ? [] : anywhere)], place)) continue;
    if (idle > 5000 && (await takeOne(waysOn, place))) told.push('(went back or tried again)');
  }

  const isOver = await end(page).isVisible();
  if (isOver) {
    await quiet();
    await hears();
  }
  const turnsUntil = Date.now() + PATIENCE_MS;
  while (isOver && (await isWaiting(page))) {
    if (Date.now() > turnsUntil) {
      fallShort('endless loader at the end');
      break;
    }
    await page.waitForTimeout(250);
  }
  if (held) {
    const times = await count();
    if (isOver && times === 0) fallShort('success shown though the bank holds nothing');
    if (!isOver && times > 0) fallShort('carried out, and never shown as done');
    if (times > 1) fallShort(`carried out ${times} times`);
  }
  if (shortcomings.length > 0 && process.env.FAULTS_PICTURES) {
    const name = [wrong?.call.method, wrong?.call.path, wrong?.call.nth, Date.now()].join(' ');
    await page.screenshot({ path: `${process.env.FAULTS_PICTURES}/${name.replace(/\W+/g, '-')}.png` });
  }
  const calls: Call[] = [];
  const made = (await bank.requests()).reverse().slice(before);
  for (const { method, path } of made) {
    const nth = calls.filter((call) => call.method === method && call.path === path).length + 1;
    calls.push({ method, path, nth });
  }
  await context.close();
  return { told, shortcomings, calls };
}
