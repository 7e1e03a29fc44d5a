import { spawnSync } from 'node:child_process';
import { existsSync, globSync, mkdirSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';

/**
 * Checks that each file for browsers (`x.web.ts`) can replace the one for phones (`x.ts`). All other code is compiled
 * against the phone's types, so nothing else would notice an export that is missing for browsers.
 */
const HELP = `
/** The same exports, which take what the phone's take. What is drawn, or spread into a view, may differ. */
type Drawn<Phone> = { [Name in keyof Phone]: Phone[Name] extends (...given: infer Given) => unknown ? (...given: Given) => unknown : unknown };
`;

const checks = globSync('src/**/*.web.{ts,tsx}').flatMap((web) => {
  const phone = web.replace(/\.web\.tsx?$/, '');
  if (![`${phone}.ts`, `${phone}.tsx`].some(existsSync)) return []; // a helper of other files for browsers
  const [inBrowser, onPhone] = [`${phone}.web`, phone].map(
    (file) => `typeof import(${JSON.stringify(resolve(file))})`,
  );
  // Only `src/platform` must also return the same types: elsewhere, browsers may draw something else.
  const expected = web.startsWith('src/platform/') ? onPhone : `Drawn<${onPhone}>`;
  return `({}) as ${inBrowser} satisfies ${expected};`;
});

const folder = 'node_modules/.cache/twins';
mkdirSync(folder, { recursive: true });
writeFileSync(`${folder}/twins.ts`, ['export {};', HELP, ...checks, ''].join('\n'));
writeFileSync(
  `${folder}/tsconfig.json`,
  JSON.stringify({
    extends: resolve('tsconfig.json'),
    compilerOptions: { tsBuildInfoFile: './tsbuildinfo' },
    include: [resolve('src/**/*.d.ts')],
    files: ['./twins.ts'],
  }),
);
const { status } = spawnSync('tsc', ['-p', folder], { stdio: 'inherit' });
process.exitCode = status ?? 1;
