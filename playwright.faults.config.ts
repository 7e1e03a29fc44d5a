import { defineConfig } from '@playwright/test';

import journeys from './playwright.config.ts';

/** What `npm run faults` plays. It takes hours, so `npm test` leaves it out. */
export default defineConfig({
  ...journeys,
  testDir: 'e2e/faults',
  testIgnore: [],
  outputDir: 'node_modules/.cache/playwright-faults',
  timeout: 60 * 60_000,
  use: {
    ...journeys.use,
    trace: 'off',
    actionTimeout: 30_000, // a step whose page has left meanwhile would wait for the whole hour
    geolocation: { latitude: -34.6037, longitude: -58.3816 },
    permissions: ['geolocation'],
  },
});
