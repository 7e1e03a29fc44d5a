// Writes the tables of small drawings from pictograms.json: `node scripts/drawings.mjs`.
// With --check it writes nothing, and fails if they would come out differently: `npm test lint` asks it so.
//
// To add a drawing, give it a line in pictograms.json and run this again. A line reads
//   icon [weight] [soft] [inset-n] [colour]
// - icon: the name of a Phosphor icon, or "own:" and an entry of "own"
// - weight: thin, light, regular (if none is named), bold or fill
// - soft: a pale ground under the line; inset-n: n units more air on each side; colour: an entry of Colors
// - fillable: also keeps the solid form
// "names" and "glyphs" are what Zivu draws: the registered names, and those that screens take from the Material
// Design set, drawn in the same hand as all others. "pictures" are what AppPicture draws.
// "first" lists what the start and the login draw; the rest is loaded with the first feature.
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

const require = createRequire(import.meta.url);
const { first, names, glyphs, pictures, own } = require('./pictograms.json');

const weights = ['thin', 'light', 'regular', 'bold', 'fill'];

/** The paths of a Phosphor drawing; of `duotone`, only the pale ground. */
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
