import { execSync } from 'node:child_process';

import { startBank } from '../sandbox/serving/startBank.ts';

/** Builds the app with the kit's page in its place, and serves it. Takes some seconds: ask once. */
export async function buildGallery() {
  const app = 'dist-gallery';
  execSync(`expo export -p web --output-dir ${app}`, {
    stdio: 'pipe',
    env: {
      ...process.env,
      EXPO_PUBLIC_GALLERY: 'true',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      CI: 'true',
    },
  });
  return startBank({ app });
}
