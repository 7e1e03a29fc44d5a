// Creates the tables of icons from pictograms.json: `node scripts/drawings.mjs`.
// With --check it writes nothing, and fails if the tables are out of date: `npm test lint` calls it like this.
//
// To add a drawing, give it a line in pictograms.json and run this again. A line reads
//   icon [weight] [soft] [inset-n] [colour]
// - icon: the name of a Phosphor icon, or "own:" and an entry of "own"
// - weight: thin, light, regular (if none is named), bold or fill
// - soft: a pale background behind the lines; inset-n: a margin of n units on each side; colour: an entry of Colors
// - fillable: also includes the filled version
// The component Zivu draws "names", which are our own, and "glyphs", which are names of the Material Design set with
// icons in our style. AppPicture draws "pictures".
// "first" lists the icons of the start and the login. All others are loaded with the first feature.
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

const require = createRequire(import.meta.url);
const { first, names, glyphs, pictures, own } = require('./pictograms.json');

const weights = ['thin', 'light', 'regular', 'bold', 'fill'];

/** Returns the paths of a Phosphor icon; for `duotone`, only those of its pale background. */
function phosphor(icon, weight) {
  const file = weight === 'regular' ? icon : `${icon}-${weight}`;
  const svg = readFileSync(require.resolve(`@phosphor-icons/core/assets/${weight}/${file}.svg`), 'utf8');
  const paths = [...svg.matchAll(/<path d="([^"]+)"( opacity="0.2")?\/>/g)];
  return paths
    .filter(([, , pale]) => Boolean(pale) === (weight === 'duotone'))
    .map(([, d]) => d)
    .join('');
}

function drawing(line) {
  const [icon, ...words] = line.split(' ');
  const take = (test) => words.splice(words.findIndex(test) >>> 0, 1)[0];
  const weight = take((word) => weights.includes(word)) ?? 'regular';
  const soft = take((word) => word === 'soft');
  const fillable = take((word) => word === 'fillable');
  const inset = Number(take((word) => word.startsWith('inset-'))?.slice(6) ?? 0);
  const [color, unknown] = words;
  if (unknown) throw new Error(`"${line}" has a word too many`);

  if (icon.startsWith('own:')) {
    const shape = own[icon.slice(4)];
    if (!shape) throw new Error(`There is no "${icon}"`);
    return { ...shape, color };
  }
  return {
    box: inset ? `${-inset} ${-inset} ${256 + 2 * inset} ${256 + 2 * inset}` : undefined,
    shapes: [
      ...(soft ? [{ d: phosphor(icon, 'duotone'), opacity: 0.2 }] : []),
      { d: phosphor(icon, weight) },
    ],
    color,
    filled: fillable ? phosphor(icon, 'fill') : undefined,
  };
}

function table(name, wanted) {
  const pick = (lines, group) =>
    Object.fromEntries(
      Object.entries(lines)
        .filter(([entry]) => first.includes(`${group}.${entry}`) === wanted)
        .map(([entry, line]) => [entry, drawing(line)]),
    );
  const drawings = {
    names: { ...pick(glyphs, 'glyphs'), ...pick(names, 'names') },
    pictures: pick(pictures, 'pictures'),
  };
  // A path that several drawings share is written once.
  const shared = new Map();
  const seen = new Set();
  const count = (d) => {
    if (seen.has(d)) shared.set(d, shared.get(d) ?? `path${shared.size}`);
    seen.add(d);
  };
  JSON.stringify(drawings, (key, value) => {
    if (value && (key === 'd' || key === 'filled')) count(value);
    return value;
  });
  let body = JSON.stringify(drawings);
  for (const [d, variable] of shared) body = body.replaceAll(JSON.stringify(d), variable);

  const file = `src/theme/drawings/${name}.ts`;
  const path = fileURLToPath(new URL(`../${file}`, import.meta.url));
  const constants = [...shared].map(([d, variable]) => `const ${variable} = '${d}';`);
  const source = `// Written by scripts/drawings.mjs. Paths: Phosphor Icons (public/licenses/phosphor.txt) and our own.
import type { PictogramTable } from './Pictogram';

${constants.join('\n')}

export const ${name} = ${body} satisfies PictogramTable;
`;
  const biome = require.resolve('@biomejs/biome/bin/biome');
  const formatted = execFileSync(biome, ['format', `--stdin-file-path=${path}`], { input: source });
  if (!process.argv.includes('--check')) writeFileSync(path, formatted);
  else if (!formatted.equals(readFileSync(path))) {
    console.error(`${file} isn't what its source says. This writes it anew: node scripts/drawings.mjs`);
    process.exitCode = 1;
  }
}

table('firstPictograms', true);
table('laterPictograms', false);
