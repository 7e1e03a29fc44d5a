import { area } from '../frame/area.ts';

type Report = { attributionId: string | null; adjustDeviceId: string | null };

/** Where each customer's install came from, as last reported. */
export const attribution = area({
  start: () => new Map<string, Partial<Report>>(),
  routes: {
    'POST api/v1/attribution/track-user-attribution': (call, reports) => {
      reports.set(call.customer.username, call.body<Report>());
    },
  },
});
