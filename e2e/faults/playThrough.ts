import type { Browser, Page } from '@playwright/test';

import type { Fault, LoggedRequest } from '../../sandbox/doors.ts';
import { expect, type PracticeBank } from '../fixtures.ts';
import { inFront } from '../inFront.ts';
import { fillLogin, logIn } from '../logIn.ts';
import { followCalls } from './followCalls.ts';
import type { Ask, Journey, Place, Step } from './Journey.ts';
import { isWaiting, reachable } from './page.ts';
import { askAgain, button, press, SOON } from './steps.ts';

/** The `nth` call with this method and path since the journey began. Ids that are always new are "*" in the path. */
export type Call = Pick<LoggedRequest, 'method' | 'path'> & { nth: number };
export type Outcome = { told: string[]; shortcomings: string[]; calls: Call[] };

/** Steps that are possible on every screen. The journey's own steps come first. */
const anywhere: Step[] = [
  { at: (place) => place.getByTestId('LoginScreen.buttonLogin'), act: (found) => fillLogin(found.page()) },
];
/** Steps for when nothing else is possible. */
const waysOn: Step[] = [
  button('Reintentar'),
  askAgain,
  press('Header.back'),
  button(/^(Cerrar|Volver|Aceptar|Continuar)$/),
];

async function fromHome(page: Page) {
  await page.goto('/');
  await logIn(page);
}

/** How long the customer waits for a loader, or for anything to do. */
const PATIENCE_MS = 20_000;
/** How long the customer tries in total. */
const LONGEST_MS = 180_000;
const OFTEN_ENOUGH = 6;

async function tryStep({ at, act }: Step, place: Place, bank: PracticeBank) {
  const found = inFront(at(place)).last();
  if ((await found.count()) === 0 || !(await found.isEnabled(SOON).catch(() => false))) return false;
  return act(found, bank).then(
    () => true,
    () => false,
  );
}

/** Simulates a customer who repeats each step a few times at most, and waits `slowMs` longer than usual. */
function patientCustomer(bank: PracticeBank, slowMs = 0) {
  const taken = new Map<Step, number>();
  const begun = Date.now();
  let lastStep = begun;
  return {
    idle: () => Date.now() - lastStep,
    hasEnough: () =>
      Date.now() - lastStep > PATIENCE_MS + slowMs || Date.now() - begun > LONGEST_MS + 2 * slowMs,
    /** Takes the first of these steps that is possible. Returns whether there was one. */
    async takeOne(steps: Step[], place: Place) {
      for (const step of steps) {
        const times = taken.get(step) ?? 0;
        if (times >= OFTEN_ENOUGH || !(await tryStep(step, place, bank))) continue;
        taken.set(step, times + 1);
        lastStep = Date.now();
        return true;
      }
      return false;
    },
  };
}

/** Steps that lead from the end of an operation to the home. */
const waysHome: Step[] = [
  button(/^(Cerrar|Finalizar|Ir al inicio|Volver al inicio|Continuar|Aceptar|Entendido|Más tarde)$/),
  press('AccountStack.TabButton'),
  press('Header.back'),
];

/**
 * Checks that the home shows the bank's balance in the end, without a new login. Returns the difference if it doesn't.
 * After a late order this may take `slowMs` longer, since the app reloads at ever longer intervals.
 */
async function balanceFallsShort(page: Page, bank: PracticeBank, ask: Ask, slowMs: number) {
  const shown = page.getByTestId('AccountScreen').getByTestId('amount').first();
  const customer = patientCustomer(bank);
  while (!(await shown.isVisible()) && !customer.hasEnough()) {
    await page.waitForTimeout(300);
    if (!(await isWaiting(page))) await customer.takeOne(waysHome, (await reachable(page)).place);
  }
  let told = '';
  let known = '';
  for (const until = Date.now() + PATIENCE_MS + slowMs; Date.now() < until; await page.waitForTimeout(500)) {
    const products: { currency: string; countableBalance: number }[] = await ask('account/products');
    const pesos = products.find(({ currency }) => currency === 'ARS')?.countableBalance ?? 0;
    known = pesos.toLocaleString('es-AR', { minimumFractionDigits: 2 });
    told = (await shown.innerText(SOON).catch(() => 'nothing')).replace(/\s/g, '');
    if (told === known) return undefined;
  }
  return `the home says ${told}, the bank ${known}`;
}

const NEW_ID = /[\da-f]{24}|[\da-f]{8}-[\da-f-]{27}/;

async function callsSince(before: number, bank: PracticeBank): Promise<Call[]> {
  const calls: Call[] = [];
  for (const { method, ...request } of (await bank.requests()).reverse().slice(before)) {
    const path = request.path.replace(NEW_ID, '*');
    const nth = calls.filter((call) => call.method === method && call.path === path).length + 1;
    calls.push({ method, path, nth });
  }
  return calls;
}

async function setFault({ call: { method, path, nth }, trouble }: Wrong, bank: PracticeBank) {
  const { startsAnew: _, again, ...fault } = trouble;
  if (nth > 1) await bank.fault({ method, path, times: nth - 1 }); // the calls before it succeed
  await bank.fault({ ...fault, method, path, ...(again && { next: { ...again, method, path } }) });
}

/** Waits until no loader is visible any more. Returns false if one stays. */
async function comesToRest(page: Page) {
  for (const until = Date.now() + PATIENCE_MS; Date.now() < until; await page.waitForTimeout(250))
    if (!(await isWaiting(page))) return true;
  return false;
}

export type Trouble = Omit<Fault, 'path'> & {
  /** The fault of the next call with the same method and path. */
  again?: Omit<Fault, 'path'>;
  /** The customer restarts the app on reading that nobody knows whether the order was carried out. */
  startsAnew?: true;
};
type Wrong = { call: Call; trouble: Trouble };

/**
 * Plays a journey as a patient customer, who answers questions, closes notices, tries again, and goes back when nothing
 * else is possible. The call in `wrong` fails, if there is one.
 */
export async function playThrough(
  browser: Browser,
  bank: PracticeBank,
  { steps, end, begin = fromHome, fromLogin, held, entered = {}, longestLoaderMs = PATIENCE_MS }: Journey,
  wrong?: Wrong,
): Promise<Outcome> {
  const { delayMs = 0, carriedOutAfterMs = 0 } = wrong?.trouble ?? {};
  const slowMs = longestLoaderMs - PATIENCE_MS + delayMs + carriedOutAfterMs;
  await bank.reset();
  const context = await browser.newContext();
  const page = await context.newPage();
  const { ask, quiet } = followCalls(page, bank);
  const told: string[] = [];
  const shortcomings: string[] = [];
  const fallShort = (what: string) => shortcomings.includes(what) || shortcomings.push(what);
  page.on('pageerror', (error) => fallShort(`crash: ${error}`));
  const timesHeld = async () => (held ? (await held(ask)).length : 0);

  /** Reads the notice or question on the open sheet. It must not report a failure if the order was carried out. */
  async function hears() {
    const { place, isSheet } = await reachable(page);
    const alert = place.getByRole('alert').locator('visible=true').last();
    if (!isSheet || (await alert.count()) === 0) return undefined;
    const words = (await alert.innerText(SOON).catch(() => '')).replace(/\s+/g, ' ');
    // The sheet is closing, or reports no failure.
    if (!words || /fue modificado correctamente|[Ee]stá en proceso/.test(words)) return words;
    if (words && told.at(-1) !== words) told.push(words);
    const isHonest = /[Nn]o sabemos si|el banco la recibió|El alias ya cambió/.test(words);
    if (!isHonest && (await timesHeld()) > 0) fallShort(`failure shown though it was carried out: ${words}`);
    return words;
  }

  /** Waits until the bank has carried out the order, which may be late. Returns whether it has. */
  async function isThere() {
    for (const until = Date.now() + PATIENCE_MS + slowMs; Date.now() < until; await page.waitForTimeout(1000))
      if ((await timesHeld()) > 0) return true;
    return false;
  }

  await page.addInitScript(() => {
    if (window === top) localStorage.setItem('showInfoTransfer', '1'); // a document in an iframe has no storage
  });
  if (!fromLogin) {
    await begin(page);
    await quiet();
  }
  const before = (await bank.requests()).length;
  if (wrong) await setFault(wrong, bank);
  if (fromLogin) await page.goto('/');

  let customer = patientCustomer(bank, slowMs);
  /** Whether the customer has found out that the bank has carried out the order. */
  let isKnown = false;
  let hasStartedAnew = false;
  const isOver = async () => isKnown || (await end(page).isVisible());
  while (!(await isOver())) {
    await page.waitForTimeout(300);
    const isTurning = await isWaiting(page);
    // After a restart, a customer may get stuck because the order was carried out. That counts as the journey's end.
    if (customer.hasEnough() && hasStartedAnew) isKnown = (await timesHeld()) > 0;
    if (customer.hasEnough() && !isKnown) {
      fallShort(isTurning ? 'endless loader' : 'no way on');
      break;
    }
    if (isTurning) continue;
    const heard = await hears();
    if (await isOver()) break; // the end may be a sheet, which the next step would close
    const { place, isSheet } = await reachable(page);
    if (wrong?.trouble.startsAnew && !hasStartedAnew && /No sabemos si/.test(heard ?? '')) {
      hasStartedAnew = true;
      await begin(page).catch(() => undefined); // fails if one of its steps is no longer needed
      customer = patientCustomer(bank, slowMs);
    } else if (/¿Querés hacer otra\?/.test(heard ?? '')) {
      isKnown = await isThere();
      await customer.takeOne([button(isKnown ? 'Cancelar' : 'Hacer otra')], place);
    } else if (heard !== undefined) await customer.takeOne([button('Cerrar'), button(/./)], place);
    else if (await customer.takeOne([...steps, ...(isSheet ? [] : anywhere)], place)) continue;
    else if (customer.idle() > 5000 && !(await isOver()) && (await customer.takeOne(waysOn, place)))
      told.push('(went back or tried again)');
  }

  const isDone = await isOver();
  if (isDone) {
    await quiet();
    await hears();
    if (!(await comesToRest(page))) fallShort('endless loader at the end');
  }
  if (held) {
    const times = await timesHeld();
    if (isDone && times === 0) fallShort('success shown though the bank holds nothing');
    if (!isDone && times > 0) fallShort('carried out, and never shown as done');
    if (times > 1) fallShort(`carried out ${times} times`);
    const untrue = isDone && (await balanceFallsShort(page, bank, ask, slowMs));
    if (untrue) fallShort(untrue);
  }
  const calls = await callsSince(before, bank);
  for (const [path, part] of isDone ? Object.entries(entered) : []) {
    const known = await ask(path);
    try {
      expect(known).toMatchObject(part);
    } catch {
      fallShort(`entered ${JSON.stringify(part)}, but the bank holds ${JSON.stringify(known)}`);
    }
  }
  if (shortcomings.length > 0 && process.env.FAULTS_PICTURES) {
    const name = [wrong?.call.method, wrong?.call.path, wrong?.call.nth, Date.now()].join(' ');
    await page.screenshot({ path: `${process.env.FAULTS_PICTURES}/${name.replace(/\W+/g, '-')}.png` });
  }
  await context.close();
  return { told, shortcomings, calls };
}
