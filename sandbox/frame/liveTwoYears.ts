import { offer } from '../fixedTerms/offer.ts';
import type { Bank } from './Bank.ts';
import { addDays, dayOf, momentOf, weekday } from './calendar.ts';
import { type Event, enter, inOrder } from './Event.ts';
import type { Account, Ledger, Movement } from './Ledger.ts';

type Habit = [
  day: (date: string) => boolean,
  kind: Movement['kind'],
  amount: number,
  /** The first line of the movement; `reference` is the second. From a list, a text is chosen at random. */
  description: string | string[],
  reference?: string | string[],
];

export const SALARY = 'Acreditación de haberes';

/** The value of the banknotes that cash machines pay out, in cents. */
const NOTE = 100_000;

const monthly = (day: number) => (date: string) => Number(date.slice(8)) === day;
const weekly =
  (...days: number[]) =>
  (date: string) =>
    days.includes(weekday(date));

// Amounts at today's prices, in cents. Income is positive.
const PESO_HABITS: Habit[] = [
  [monthly(1), 'deposit', 180_000_000, SALARY, 'Textil Andina S.A.'],
  [monthly(3), 'transferOut', -52_000_000, 'Transferencia enviada', 'Inmobiliaria del Sur'],
  [monthly(5), 'payment', -6_800_000, 'Pago de expensas', 'Consorcio Av. Rivadavia 4100'],
  [monthly(8), 'payment', -3_150_000, ['Factura de luz', 'Factura de gas'], 'Pago de servicios'],
  [
    monthly(10),
    'transferOut',
    -4_200_000,
    'Transferencia enviada',
    ['Paula Ferreyra', 'Mario Antonio Silva', 'Gomez Ana y/o Ruiz Juan'],
  ],
  [monthly(12), 'payment', -2_790_000, 'Factura de internet', 'Pago de servicios'],
  [monthly(16), 'phone', -1_500_000, 'Recarga de celular', 'Línea propia'],
  [monthly(20), 'transferIn', 9_000_000, 'Transferencia recibida', ['Tomás Agüero', 'Paula Ferreyra']],
  [monthly(22), 'withdrawal', -8_000_000, 'Extracción en cajero', 'Av. Corrientes 1200'],
  [monthly(26), 'investment', -15_000_000, 'Compra de dólares', 'Operación de cambio'],
  [monthly(28), 'investment', -20_000_000, 'Plazo fijo', '30 días'],
  [monthly(14), 'investment', -4_000_000, 'Suscripción de fondo', 'Lumo Renta Pesos'],
  [(date) => /-(02|06|10)-18$/.test(date), 'investment', -6_000_000, 'Suscripción de fondo', 'Lumo Acciones'],
  [
    weekly(2, 6),
    'purchase',
    -4_800_000,
    ['Supermercado El Molino', 'Verdulería Doña Rosa', 'Almacén La Esquina'],
    'Compra con débito',
  ],
  [weekly(1, 4), 'transport', -350_000, 'Carga SUBE', 'Tarjeta 6061 2688'],
  [
    weekly(5),
    'purchase',
    -2_600_000,
    ['Restaurante Los Tilos', 'Heladería Polo', 'Cine Ópera'],
    'Compra con débito',
  ],
  [
    weekly(7),
    'purchase',
    -1_900_000,
    ['Farmacia Central', 'Librería del Parque', 'Ferretería Norte'],
    'Compra con débito',
  ],
];
const DOLLAR_HABITS: Habit[] = [
  [monthly(26), 'investment', 11_000, 'Compra de dólares', 'Operación de cambio'],
  [monthly(15), 'purchase', -1_499, 'Música en línea', 'Compra con débito'],
  [monthly(18), 'purchase', -3_200, ['Almacenamiento en la nube', 'Curso de idiomas'], 'Compra con débito'],
  [(date) => /-(01|07)-10$/.test(date), 'purchase', -24_000, 'Pasajes de avión', 'Compra con débito'],
  [(date) => date.endsWith('-03-12'), 'investment', -150_000, 'Plazo fijo', '180 días'],
];

/**
 * Books two years of everyday movements, with `others` among them, so that the account ends today at `balance`. On the
 * same day, an account always gets the same movements.
 */
export function liveTwoYears(
  ledger: Ledger,
  account: Account,
  balance: number,
  now: Date,
  others: readonly Event[],
) {
  const today = dayOf(now);
  const start = addDays(today, -730);
  const life = inOrder([...lifeOf(account, start), ...others]);
  const pass = (event: Event) => enter(ledger, account, event);

  let sum = 0;
  let lowest = 0;
  for (const { amount } of life) {
    sum += amount;
    lowest = Math.min(lowest, sum);
  }
  pass({
    amount: Math.max(balance - sum, 100 - lowest),
    kind: 'transferIn',
    description: 'Transferencia recibida',
    reference: 'Cuenta en otro banco',
    at: momentOf(start, 9),
  });
  const midnight = momentOf(today);
  const todays = life.filter(({ at }) => at >= midnight);
  for (const event of life) if (event.at < midnight) pass(event);
  pass({
    amount: todays.reduce((left, { amount }) => left - amount, balance - account.balance),
    kind: 'transferOut',
    description: 'Transferencia enviada',
    reference: 'Cuenta propia',
    at: momentOf(addDays(today, -1), 18),
  });
  todays.forEach(pass);
}

/** Books salary and purchases from tomorrow on: they also happen while the customer does nothing in the app. */
export function liveOn({ ledger, clock }: Bank, account: Account) {
  const chance = chanceOf(account.cbu);
  const live = (date: string, daysAgo: number) =>
    clock.at(momentOf(date), () => {
      for (const event of dayOfLife(account, date, daysAgo, chance)) {
        if (event.kind !== 'deposit' && event.kind !== 'purchase') continue;
        clock.at(event.at, () => {
          if (account.balance + event.amount >= 0) enter(ledger, account, event);
        });
      }
      live(addDays(date, 1), daysAgo - 1);
    });
  live(addDays(clock.today(), 1), -1);
}

/** Returns the everyday movements after `start`, until two days ago, and the repayments of deposits and funds. */
function lifeOf(account: Account, start: string): Event[] {
  const chance = chanceOf(account.cbu);
  const life: Event[] = [];
  for (let date = start, daysAgo = 729; daysAgo > 1; daysAgo -= 1) {
    date = addDays(date, 1);
    for (const event of dayOfLife(account, date, daysAgo, chance)) {
      life.push(event);
      // Only deposits in pesos are paid back at their end. Those in dollars are renewed.
      if (event.description === 'Plazo fijo' && account.currency === 'ARS') life.push(returnOf(event, date));
      if (/-(03|09)-14$/.test(date) && event.description === 'Suscripción de fondo')
        life.push(rescueOf(event, date));
    }
  }
  const today = addDays(start, 730);
  return life.filter(({ at }) => at <= momentOf(today));
}

function dayOfLife({ currency }: Account, date: string, daysAgo: number, chance: () => number): Event[] {
  const one = (texts: string | string[]) =>
    typeof texts === 'string' ? texts : (texts[Math.floor(chance() * texts.length)] ?? '');
  // Inflation: amounts in pesos grow by 2.5 % a month.
  const worth = currency === 'ARS' ? 1.025 ** (-daysAgo / 30) : 1;
  const habits = currency === 'ARS' ? PESO_HABITS : DOLLAR_HABITS;
  return habits.flatMap(([falls, kind, todaysAmount, description, reference = ''], hour) => {
    if (!falls(date)) return [];
    const amount = todaysAmount * worth * (0.9 + 0.2 * chance());
    return {
      amount: kind === 'withdrawal' ? Math.round(amount / NOTE) * NOTE : Math.round(amount),
      kind,
      description: one(description),
      reference: one(reference),
      // Rounding removes the fraction of a cent from the amount. Here it serves as a random time within the hour.
      at: momentOf(date, 8 + hour + (Math.abs(amount) % 1)),
    };
  });
}

function returnOf({ amount, reference = '', ...deposit }: Event, date: string): Event {
  const term = Number.parseInt(reference, 10);
  return {
    ...deposit,
    amount: offer(-amount, 'ARS', term).interest - amount,
    description: 'Vencimiento de plazo fijo',
    reference,
    at: momentOf(addDays(date, term)),
  };
}

/** Returns the sale of half of a fund subscription, two months later. */
const rescueOf = ({ amount, ...subscription }: Event, date: string): Event => ({
  ...subscription,
  amount: Math.round(-amount / 2),
  description: 'Rescate de fondo',
  at: momentOf(addDays(date, 60), 12),
});

/** Returns a generator of random numbers from 0 to 1, seeded with the last nine digits of `text`. */
function chanceOf(text: string) {
  let state = Number(text.slice(-9));
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}
