import { defineConfig } from '@playwright/test';

import journeys from './playwright.config.ts';

/** The settings of `npm run faults`, which takes hours and is therefore not a part of `npm test`. */
export default defineConfig({
  ...journeys,
  testDir: 'e2e/faults',
  testIgnore: [],
  outputDir: 'node_modules/.cache/playwright-faults',
  timeout: 60 * 60_000,
  use: {
    ...journeys.use,
    trace: 'off',
    actionTimeout: 30_000, // otherwise, a step whose page is gone would wait for the whole hour
    geolocation: { latitude: -34.6037, longitude: -58.3816 },
    permissions: ['geolocation'],
  },
});
