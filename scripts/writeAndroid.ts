import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** Checks, in a temporary copy, that Expo can write the Android project with the changes of our plugins. */
const folder = mkdtempSync(join(tmpdir(), 'android-'));
for (const part of ['package.json', 'plugins']) cpSync(part, join(folder, part), { recursive: true });
// Without the pictures: scaling them takes most of the time.
const config = JSON.parse(readFileSync('app.json', 'utf8'), (_, value) =>
  String(value).endsWith('.png') ? undefined : value,
);
writeFileSync(join(folder, 'app.json'), JSON.stringify(config));
symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
const { status } = spawnSync('expo', ['prebuild', '-p', 'android', '--no-install'], {
  cwd: folder,
  env: { ...process.env, TMPDIR: folder }, // where Expo leaves the unpacked template
  stdio: 'inherit',
});
rmSync(folder, { recursive: true });
process.exitCode = status ?? 1;
