import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';

import { ensureChromium } from './chromium.ts';
import { gigabytes } from './gigabytes.ts';

/**
 * `npm test` runs all checks, the same for people and for CI. `npm test unit lint` runs only those two steps.
 * The two rows run in parallel, if there is enough memory, each from left to right. A failed step shows its output.
 */
const rows = [
  ['types', 'lint', 'imports', 'bank', 'unit', 'orders'],
  ['web', 'android', 'journeys'],
] as const;
type Step = (typeof rows)[number][number];

const commands: Record<Step, string> = {
  types: 'tsc && tsc -p tsconfig.node.json && node scripts/twins.ts',
  lint: 'biome check --error-on-warnings . && node scripts/drawings.mjs --check',
  imports: 'depcruise src sandbox index.ts',
  bank: 'node --test --test-reporter=spec "sandbox/**/*.test.ts"',
  // More than four workers are no faster.
  unit: `jest --maxWorkers=${Math.min(Math.ceil(availableParallelism() / 2), 4)}`,
  orders: 'npm run orders -- --runs 200',
  web: 'expo export -p web && npm run export:gallery',
  android: 'node scripts/writeAndroid.ts && npm run export:phone && node scripts/compileForPhones.ts',
  journeys: 'playwright test --retries 1',
};

/** Reads the number of tests from the last summary in a runner's output: "224 passed", "ℹ pass 12". */
const counted = (output: string, word: 'pass' | 'fail') =>
  Number(
    [...output.matchAll(new RegExp(`(\\d+) ${word}ed|ℹ ${word} (\\d+)`, 'g'))].at(-1)?.slice(1).join('') ?? 0,
  );
const countsTests = (step: Step) => ['bank', 'unit', 'journeys'].includes(step);

if (/[()#%]/.test(import.meta.dirname))
  throw new Error('Move the project: some tools misread a path with ( ) # or %.');
Reflect.deleteProperty(process.env, 'NODE_ENV'); // each tool sets its own
const asked = process.argv.slice(2);
const unknown = asked.filter((name) => !(name in commands));
if (unknown.length > 0) throw new Error(`No step "${unknown}": there are ${rows.flat().join(', ')}`);
const isAsked = (step: Step) => asked.length === 0 || asked.includes(step);
if (isAsked('journeys')) ensureChromium(); // first, so that nobody waits for minutes to read that it is missing
const total = { passed: 0, failed: 0 };
const broken = new Set<Step>();
/** What Playwright says about journeys that only passed at the second try. Each of them hides a fault. */
let unsteady = '';
const checkRow = async (row: readonly Step[]) => {
  for (const step of row) if (isAsked(step)) await check(step);
};
if (gigabytes > 6) await Promise.all(rows.map(checkRow));
else for (const row of rows) await checkRow(row);
if (unsteady)
  console.log(`\n${unsteady}\nJourneys listed as flaky passed only at the second try, and need mending.`);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 ? 1 : 0;

async function check(step: Step) {
  if (step === 'journeys' && broken.has('web')) return console.log('– journeys need the web build');
  const start = Date.now();
  const { output, isGood } = await run(commands[step]);
  const passed = countsTests(step) ? counted(output, 'pass') : Number(isGood);
  // A runner that crashes before its summary counts as a failure.
  const failed = Math.max(countsTests(step) ? counted(output, 'fail') : 0, Number(!isGood));
  total.passed += passed;
  total.failed += failed;
  if (isGood && /^ +\d+ flaky$/m.test(output)) unsteady = output.slice(output.search(/^ +1\) /m)).trimEnd();
  if (!isGood) {
    broken.add(step);
    console.log(`\n${output.trimEnd()}\n`);
  }
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  console.log(`${isGood ? '✓' : '✗'} ${step.padEnd(8)} ${String(passed).padStart(4)} good in ${seconds} s`);
}

function run(command: string): Promise<{ output: string; isGood: boolean }> {
  const env = { ...process.env, CI: 'true', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', NO_COLOR: '1' };
  const child = spawn(command, { shell: true, env, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text: string) => {
      output += text;
    });
  }
  return new Promise((resolve) => {
    child.on('close', (code) => resolve({ output, isGood: code === 0 }));
  });
}
