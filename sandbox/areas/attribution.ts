import { area } from '../frame/area.ts';

/** What led each customer to install the app. The app reports it, and nothing here depends on it. */
export const attribution = area({
  routes: { 'POST api/v1/attribution/track-user-attribution': () => undefined },
});
