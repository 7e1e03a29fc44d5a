import { addDays, dayOf, momentOf, weekday } from './calendar.ts';
import type { Account, Ledger, Movement } from './Ledger.ts';

type Habit = [day: (date: string) => boolean, kind: Movement['kind'], amount: number, descriptions: string[]];

const monthly = (day: number) => (date: string) => Number(date.slice(8)) === day;
const weekly =
  (...days: number[]) =>
  (date: string) =>
    days.includes(weekday(date));

// Amounts of today, in cents; money from outside is positive.
const PESO_HABITS: Habit[] = [
  [monthly(1), 'deposit', 165_000_000, ['Acreditación de haberes']],
  [monthly(3), 'transferOut', -52_000_000, ['Transferencia a Inmobiliaria del Sur']],
  [monthly(5), 'payment', -6_800_000, ['Pago de expensas']],
  [monthly(8), 'payment', -3_150_000, ['Pago de luz', 'Pago de gas']],
  [monthly(12), 'payment', -2_790_000, ['Pago de internet']],
  [monthly(16), 'payment', -1_500_000, ['Recarga de celular']],
  [
    monthly(20),
    'transferIn',
    9_000_000,
    ['Transferencia de Tomás Agüero', 'Transferencia de Paula Ferreyra'],
  ],
  [monthly(22), 'withdrawal', -8_000_000, ['Extracción en cajero']],
  [monthly(26), 'investment', -15_000_000, ['Compra de dólares']],
  [
    weekly(2, 6),
    'purchase',
    -4_800_000,
    ['Supermercado El Molino', 'Verdulería Doña Rosa', 'Almacén La Esquina'],
  ],
  [weekly(1, 4), 'payment', -350_000, ['Carga SUBE']],
  [weekly(5), 'purchase', -2_600_000, ['Restaurante Los Tilos', 'Heladería Polo', 'Cine Ópera']],
  [weekly(7), 'purchase', -1_900_000, ['Farmacia Central', 'Librería del Parque', 'Ferretería Norte']],
];
const DOLLAR_HABITS: Habit[] = [
  [monthly(26), 'investment', 11_000, ['Compra de dólares']],
  [monthly(15), 'purchase', -1_499, ['Música en línea']],
  [monthly(18), 'purchase', -3_200, ['Almacenamiento en la nube', 'Curso de idiomas']],
  [(date) => /-(01|07)-10$/.test(date), 'purchase', -24_000, ['Pasajes de avión']],
];

/** Fills an account with an ordinary life that ends today at `balance`. The same days always tell the same life. */
export function liveTwoYears(ledger: Ledger, account: Account, balance: number, now: Date) {
  const habits = account.currency === 'ARS' ? PESO_HABITS : DOLLAR_HABITS;
  const today = dayOf(now);
  const chance = chanceOf(account.cbu);
  const pass = (amount: number, kind: Movement['kind'], description: string, at: Date) => {
    const leg = { account, kind, description };
    if (amount > 0) ledger.move({ amount, to: leg, at });
    else if (amount < 0) ledger.move({ amount: -amount, from: leg, at });
  };

  const start = addDays(today, -730);
  pass(Math.round(balance / 2), 'transferIn', 'Transferencia desde otro banco', momentOf(start, 9));
  for (let date = start, daysAgo = 729; daysAgo > 1; daysAgo -= 1) {
    date = addDays(date, 1);
    habits.forEach(([falls, kind, todaysAmount, descriptions], hour) => {
      if (!falls(date)) return;
      // Pesos were worth more then.
      const worth = account.currency === 'ARS' ? 1.025 ** (-daysAgo / 30) : 1;
      const amount = Math.round(todaysAmount * worth * (0.9 + 0.2 * chance()));
      const description = descriptions[Math.floor(chance() * descriptions.length)] ?? kind;
      if (account.balance + amount > 0) pass(amount, kind, description, momentOf(date, 8 + hour));
    });
  }
  const missing = balance - account.balance;
  const yesterday = momentOf(addDays(today, -1), 18);
  if (missing > 0) pass(missing, 'transferIn', 'Transferencia de Paula Ferreyra', yesterday);
  else pass(missing, 'transferOut', 'Transferencia a cuenta propia', yesterday);
}

/** Numbers from 0 to 1 that look drawn by lot and are the same for the same text. */
function chanceOf(text: string) {
  let state = Number(text.slice(-9));
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}
