import { execFileSync } from 'node:child_process';
import { globSync } from 'node:fs';

/** Checks that the JavaScript engine of phones can compile the bundle. Journeys run it in Node, which supports more. */
const system = { darwin: 'osx', win32: 'win64' }[process.platform as string] ?? 'linux64';
if (process.platform === 'linux' && process.arch !== 'x64') process.exit(); // the compiler doesn't exist for it
const [compiler = ''] = globSync(`node_modules/hermes-compiler/hermesc/${system}-bin/hermesc*`);
const bundles = globSync('dist-phone/_expo/static/js/android/*.js');
execFileSync(compiler, ['-emit-binary', '-O0', '-w', ...bundles], { stdio: ['ignore', 'ignore', 'inherit'] });
