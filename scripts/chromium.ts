import { spawnSync } from 'node:child_process';
import { accessSync, constants, readFileSync, realpathSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { chromium as playwright } from '@playwright/test';

/** Returns the path of Chromium: the one in CHROMIUM, else the first that is installed. */
export function chromium() {
  const found = find();
  if (found) return found;
  throw new Error(
    'No Chromium found. Install it (on Debian: apt-get install chromium), or put the path of yours into CHROMIUM.',
  );
}

/** Installs Chromium if there is none, and throws if that fails. The installer may ask for a password. */
export function ensureChromium() {
  if (!process.env.CHROMIUM && !find()) {
    console.log('The journeys need Chromium. Installing it…');
    // On Ubuntu, and on some systems based on it, the package only starts a snap.
    const fromDebian =
      '! grep -q ubuntu /etc/os-release && apt-get update -q && apt-get install -qy --no-install-recommends chromium';
    const fromPlaywright = 'playwright install --with-deps --no-shell chromium';
    const command = process.getuid?.() === 0 ? `${fromDebian} || ${fromPlaywright}` : fromPlaywright;
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    const input = process.stdin.isTTY ? 'inherit' : 'ignore'; // without a terminal, nobody could type the password
    spawnSync(command, { shell: true, stdio: [input, 'inherit', 'inherit'], env });
  }
  chromium();
}

const find = () =>
  process.env.CHROMIUM
    ? [process.env.CHROMIUM].find(canRun)
    : places().find((file) => canRun(file) && !isSnap(file));

/** Lists the paths where Chromium, or a browser built on it, may be installed. */
function places() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
  const path: string = process.env.PATH ?? '';
  const folders = path.split(delimiter);
  const onMac = ['Chromium', 'Google Chrome', 'Microsoft Edge'];
  const onWindows = ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'];
  return [
    ...names.flatMap((name) => folders.map((folder) => join(folder, name))),
    ...onMac.map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`),
    ...['LOCALAPPDATA', 'PROGRAMFILES', 'PROGRAMFILES(X86)'].flatMap((folder) =>
      onWindows.map((file) => join(process.env[folder] ?? '', file)),
    ),
    playwright.executablePath(), // where Playwright installs its own
  ];
}

function canRun(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return statSync(file).isFile();
  } catch {
    return false;
  }
}

/** A snap can't read our camera films. Ubuntu's package is a script that starts one, if it is installed. */
const isSnap = (file: string) =>
  realpathSync(file).endsWith('/snap') ||
  (statSync(file).size < 10_000 && readFileSync(file, 'utf8').includes('/snap/bin/'));

/**
 * Features to disable in Chromium. The first two draw two more pages beside each one, for suggestions in the address
 * bar: a quarter of the work of opening the app. Chromium reads only the last such list, so the others repeat
 * Playwright's: compare them after an upgrade (`disabledFeatures` in playwright-core).
 */
const withoutFeatures = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
];

/** Turns off Chromium's own network calls: without internet they fail, and would count as errors of the page. */
export const quietly = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-quic',
  `--disable-features=${withoutFeatures.join()}`,
];
