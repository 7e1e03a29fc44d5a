import { parseArgs } from 'node:util';

import { passTime, startTime, takeOverTime } from './clock.ts';
import { diceOf } from './dice.ts';
import type { App, Kind } from './kinds/Kind.ts';

/**
 * `npm run orders` plays customers who make every order that moves money over a network in very bad weather: up to half
 * of the calls get into trouble. The app's own code sends the orders, the practice bank carries them out, and time is
 * virtual. Customers press again, go back, open the app anew or in another window, use another app for seconds or
 * hours, and answer its questions. Some banks list an order only minutes after they have carried it out, or write its
 * numbers in another form.
 *
 * It is a fault if the app says "done" but the bank doesn't have the order, if it says "not made" but the bank has it or
 * gets it later, if it asks about an earlier order though it has told every result, if the bank carries out more orders
 * than the customer wanted, if a press has no end, or if no customer gets an order done. The shortest run with each fault
 * is shown. `npm run orders -- --only transfer --seed 7` repeats one.
 */
const { values } = parseArgs({
  options: {
    runs: { type: 'string', default: '1000' },
    seed: { type: 'string' },
    only: { type: 'string' },
    verbose: { type: 'boolean', default: false },
  },
});

/** When a run starts: on a working day at noon, or shortly before midnight. */
const STARTS = [Date.parse('2026-03-10T12:00:00-03:00'), Date.parse('2026-03-10T23:57:00-03:00')];

// Before the bank and the app are loaded, since both read the time and their settings then.
process.removeAllListeners('warning'); // Node calls its support for TypeScript experimental
process.loadEnvFile('.env');
process.env.TZ = 'America/Argentina/Buenos_Aires';
process.env.EXPO_PUBLIC_PRACTICE_BANK = 'false'; // no analytics
takeOverTime();
startTime(STARTS[0] ?? 0);
const { openBank } = await import('./bank.ts');
const { Customer } = await import('./Customer.ts');
const { Phone } = await import('./Phone.ts');

const all = new Phone(() => true).openApp().load<{ app: App }>('./kinds/app').app.kinds;
const played = Object.entries(all).filter(([name]) => !values.only || name === values.only);
if (played.length === 0) throw new Error(`Orders: ${Object.keys(all).join(', ')}`);
const bank = await openBank();

/** Plays one run. The same seed always gives the same one. */
async function play(name: string, kind: Kind, seed: string) {
  const dice = diceOf(`${name} ${seed}`);
  startTime(dice.oneOf(STARTS));
  Math.random = diceOf(seed).next;
  await bank.reset(kind.customer ?? 'cliente');
  const customer = new Customer(name, kind, bank, dice);
  const { judge } = customer;
  const blame = (error: unknown) => judge.blame('an exception escapes', error);
  process.on('unhandledRejection', blame);
  await passTime(customer.live()).catch(blame);
  process.off('unhandledRejection', blame);
  return judge;
}

const seeds = values.seed
  ? [values.seed]
  : Array.from({ length: Number(values.runs) }, (_, run) => `${run + 1}`);
const columns = ['runs', 'done', 'lost', 'asked', 'faults'] as const;
const print = (name: string, cells: readonly (string | number)[]) =>
  console.log(name.padEnd(36) + cells.map((cell) => String(cell).padStart(8)).join(''));

/** The shortest run with each fault, by the kind of order and the fault. */
const faults = new Map<string, { count: number; seed: string; timeline: string[] }>();
print('', columns);
for (const [name, kind] of played) {
  const total = { runs: seeds.length, done: 0, lost: 0, asked: 0, faults: 0 };
  for (const seed of seeds) {
    const { counts, faults: found, timeline } = await play(name, kind, seed);
    for (const count of ['done', 'lost', 'asked'] as const) total[count] += counts[count];
    total.faults += found.size;
    for (const fault of found) {
      const title = `${name}: ${fault}`;
      const known = faults.get(title);
      const shortest = known && known.timeline.length <= timeline.length ? known : { seed, timeline };
      faults.set(title, { ...shortest, count: (known?.count ?? 0) + 1 });
    }
    if (values.verbose) console.log(`\n${name}, seed ${seed}\n${timeline.join('\n')}`);
  }
  if (total.done === 0 && seeds.length > 20) {
    total.faults += 1;
    faults.set(`${name}: no order is ever done`, { count: seeds.length, seed: '1', timeline: [] });
  }
  print(
    name,
    columns.map((column) => total[column]),
  );
}

for (const [title, { count, seed, timeline }] of faults)
  console.log(`\n${title}\n${count} of ${seeds.length} runs, such as seed ${seed}:\n${timeline.join('\n')}`);
process.exitCode = faults.size > 0 ? 1 : 0;
